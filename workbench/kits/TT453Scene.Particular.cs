/*
 * Fills the second half of the effects list: `Particular` pairs each label with a static method,
 * and `Pieces` spreads these pairs in after its own. Each method gets a stage, puts things on its
 * table and registers buttons or sliders, whose lambdas do their work only when used. What a
 * demonstration must remember sits in locals that those lambdas capture. Two of them drive the
 * shared `LectureStateManager.Instance` instead, and so also register a clean-up on the table.
 */
namespace Tovana.SchoolDebug.Kits;

/// <content>Effects that are called by their names, and ways to fade.</content>
public sealed partial class TT453Scene
{
    private static IEnumerable<(string Name, Action<KitStage> Show)> Particular =>
    [
        ("EffectMgr", ShowNames),
        ("RuskelParticle", ShowEffect),
        ("ParticleSystemUtility", ShowSettings),
        ("TrovikParticleUtility", ShowPool),
        ("VaskMainBaseParticleDefine", ShowEnding),
        ("LectureStateCompleteContainer", ShowPraise),
        ("PlavoExpEnding", ShowGoodbye),
        ("PlavoMonoSpriteRendererGroup", ShowGroup),
        ("VaskFadeInCtrl", ShowCover),
        ("VaskTransition", ShowBalloon),
        ("Olmar.Utility", ShowHints),
    ];

    /// <summary>
    /// Effects are played by string here, so each effect's node gets the same name that its button
    /// hands to `EffectPlay`. The loop variable is new in each round, so every button keeps its own
    /// name.
    /// </summary>
    private static void ShowNames(KitStage stage)
    {
        var manager = stage.Table.Add<EffectMgr>();
        foreach (var (name, kind) in new[] { ("stars", Particles.Stars), ("confetti", Particles.Confetti), ("snow", Particles.Snow) })
        {
            stage.Table.Effect(kind).Node.Name = name;
            stage.Button(name, () => manager.EffectPlay(name, lifeTime: 3));
        }
        // The literal must stay equal to the "snow" entry in the array above.
        stage.Button("no more snow", () => manager.deleteEff("snow"));
    }

    private static void ShowEffect(KitStage stage)
    {
        var effect = stage.Table.Effect(Particles.Burst).Node.Add<RuskelParticle>(static own => own.soundKeyOrNull = Tool_SoundKey.laneChange);
        var balloon = stage.Thing("balloon", 300, size: Size);
        balloon.Add<DragObject>();
        stage.Button("in the middle", () => effect.Show(stage.Table, default));
        // Both buttons use the one effect. The balloon's position is read at the press, so after a
        // drag the burst comes where the balloon is now.
        stage.Button("on the balloon", () => effect.Show(balloon, balloon.Position));
        stage.Button("none", effect.Hide);
    }

    private static void ShowSettings(KitStage stage)
    {
        var stars = stage.Table.Effect(Particles.Stars);
        stage.Button("play", () => GorlundAnimationUtil.ShowParticleSystem(stars.Node));
        // Looping is set before the start, so the run that begins here already has it.
        stage.Button("for ever", () =>
        {
            ParticleSystemUtility.SetLoop(stars, true);
            GorlundAnimationUtil.ShowParticleSystem(stars.Node);
        });
        stage.Button("once", () => ParticleSystemUtility.SetPlayOnce(stars));
        stage.Slide("size", 0.5f, 3, 1, size => ParticleSystemUtility.SetScale(stars, size));
        stage.Slide("pace", 0.2f, 3, 1, pace => ParticleSystemUtility.SetPlaySpeed(stars, pace));
    }

    private static void ShowPool(KitStage stage)
    {
        var pool = stage.Table.Add<PlavoParticleComponentPool>(pool => pool.prefab = stage.Table.Effect(Particles.Burst));
        stage.Thing("house", size: Size);
        // This button and the next play at the same point, (150, 50, 0), and differ only in the
        // last argument: -1 for behind the house, 100 for before it.
        stage.Button("behind the house", () => TrovikParticleUtility.PlayWithPoolOnOrder(pool, new(150, 50, 0), -1));
        stage.Button("before it", () => TrovikParticleUtility.PlayWithPoolOnOrder(pool, new(150, 50, 0), 100));
    }

    private static void ShowEnding(KitStage stage)
    {
        // `GET` is called inside the lambda, at each press and not once while the buttons are
        // built, so an ending that is picked by chance can differ from press to press.
        foreach (var code in new[] { "MO616", "MO617" })
            stage.Button($"as at the end of {code}", () => LectureStateManager.Instance.Show(
                LectureStateViewType.LectureComplete, new() { completeTempOption = new() { temp = VaskMainBaseParticleDefine.GET(code) } }).Forget());
        // The view belongs to the shared manager and not to the table, so it would not go with the
        // table unless it were hidden here.
        Disposable.Create(static () => LectureStateManager.Instance.Hide(LectureStateViewType.LectureComplete, null)).AddTo(stage.Table);
        stage.Text = "One always ends in the same way, all others by chance.";
    }

    private static void ShowPraise(KitStage stage)
    {
        var praise = LectureStateManager.Instance.Praise;
        stage.Text = "A friend calls the child by its name.";
        stage.Button("praise", () => Praise().Forget());
        // Covers the case that the stage is left while the praise is still up. The hiding is not
        // awaited, as a dispose callback cannot wait.
        Disposable.Create(() => praise.Hide().Forget()).AddTo(stage.Table);

        async Task Praise()
        {
            // The hiding begins only when the task of the showing has ended.
            await praise.Show(1);
            await praise.Hide();
        }
    }

    private static void ShowGoodbye(KitStage stage)
    {
        // Made once while the stage is built; each press starts the same ending again.
        var ending = PlavoExpEnding.Add(stage.Table, Cast.Bimo, Colors.Yellow);
        stage.Button("goodbye", () => ending.StartAnimation(Tool_SoundKey.goodbye).Forget());
    }

    private static void ShowGroup(KitStage stage)
    {
        var (first, second) = (stage.Thing("castle", 100, size: Size), stage.Thing("full moon", 250, 100, Size));
        // The moon becomes a child of the castle before the group is added there, so the group has
        // both beneath one node from the start.
        second.Parent = first;
        var group = first.Add<PlavoMonoSpriteRendererGroup>();
        stage.Button("go, both as one", () => group.Fade(1, 0.2f, 1));
        stage.Button("come", () => group.Fade(0, 1, 1));
    }

    private static void ShowCover(KitStage stage)
    {
        // The controller below gets only the table and the string "gift", no reference to the
        // thing, so the name is set first and must match.
        stage.Thing("wrapped gift", size: Size).Name = "gift";
        var fade = new VaskFadeInCtrl(stage.Table, "gift").AddTo(stage.Table);
        stage.Button("go", () => fade.FadeOut(() => stage.Text = "It is gone."));
        stage.Button("come", () => fade.FadeIn(() => stage.Text = "It is there."));
        stage.Button("away at once", () => fade.SetVisible(false));
    }

    private static void ShowBalloon(KitStage stage)
    {
        // The places are x = -150, 150 and 450. `ToArray` is needed because the lambdas use the
        // sequence again and again, and a lazy one would put new things on the stage each time.
        var things = new[] { "red apple", "banana", "carrot" }.Select((name, i) => new VaskTransformMemorizer(stage.Thing(name, (i - 0.5f) * 300, size: Size))).ToArray();
        foreach (var (i, thing) in things.Index())
            stage.Button($"all pale but number {i + 1}", () =>
            {
                // Brings the chosen thing back to full alpha, as an earlier press may have left it
                // pale and the next call leaves it out.
                VaskTransition.AlphaChildren(thing.Node, 1, 0.5f);
                VaskTransition.SetAlphaChildrenExcept(things, 0.3f, thing);
            });
        stage.Button("pop up", () =>
        {
            foreach (var thing in things)
            {
                // The scale goes to zero first, so that the thing grows from nothing even if it
                // was already there. Each of the three sets the same text when its own tween ends.
                thing.Node.LocalScale = default;
                VaskTransition.ForBalloon(thing.Node).OnComplete(() => stage.Text = "They are there.");
            }
        });
    }

    /// <summary>
    /// All three buttons work on the same door, and nothing here puts it back between presses.
    /// </summary>
    private static void ShowHints(KitStage stage)
    {
        var door = stage.Thing("door", size: Size);
        stage.Button("open", () => Modules.Common.Olmar.Utility.DoOpenPopImage(door));
        stage.Button("say no", () => Modules.Common.Olmar.Utility.DoHintShakePositionX(door));
        stage.Button("look here", () => Modules.Common.Olmar.Utility.DoHintScale(door));
    }
}
