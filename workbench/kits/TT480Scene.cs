/*
 * Puts figures on the stage and lets buttons drive them through different animation players. The
 * methods take nodes from Figure, put a player or controller on them, and wire buttons to its
 * calls and the stage's text to its events. Some go to the skeleton's State directly instead,
 * where a new animation on track 0 takes the place of the running one. Actor is a small player for
 * ShowTracks whose default is "idle".
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT480Scene : KitScene
{
    private const float Ground = -300, Apart = 480;

    public override string Title => "Figures: told by their names, by chance, by voice, and on tracks of their own";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("SpineAnimation", ShowFigure),
        ("SpineAnimationController", ShowFriends),
        ("SpineBlendingAnimPlayer", ShowLook),
        ("UICharacterAni_Base", ShowCharacter),
        ("KeyFrameCheck", ShowSteps),
        ("SpineLoopPlay", ShowPart),
        ("RepeatAnimPlayer", ShowList),
        ("YarloActor", ShowTracks),
        ("PlavoOnOffSpineAnimator", ShowLock),
        ("RandomlyEnumerator", ShowChance),
        ("UlviSkeletonGraphicAssist", ShowKeys),
        ("SkeletonGraphicUtil", ShowPaint),
        ("DrissoRecoder", ShowMicrophone),
    ];

    private static void ShowFigure(KitStage stage)
    {
        var figure = Figure(stage).Add<SpineAnimation>();
        stage.Button("jump, then dance", () =>
        {
            // The jump replaces what is playing; the dance is only queued behind it, so the order
            // of these two calls matters.
            figure.SetAnimation("jump", onComplete: () => stage.Text = "That was the jump.");
            figure.AddAnimation("dance", loop: true);
        });
        stage.Button("hold", figure.StopAnimation);
        stage.Button("go on", figure.StartAnimation);
        stage.Button("somebody else", () => figure.SetSpine(Cast.Vezo));
    }

    private static void ShowFriends(KitStage stage)
    {
        var friends = stage.Table.Add<SpineAnimationController>();
        // The players have to be entered under their names before the buttons are made, since the
        // next loop runs over these keys and hands them back to the controller. The friends stand
        // at x -96 and 384.
        foreach (var (i, friend) in new[] { Cast.Bimo, Cast.Vezo }.Index())
            friends.spineAnimPlayers[friend.Name] = Figure(stage, friend, (i - 0.2f) * Apart).Add<SpineAnimPlayer>();
        foreach (var name in friends.spineAnimPlayers.Keys)
        {
            stage.Button($"{name} greets", () => friends.CharacterActionOneCompleteEvent(name, "greeting", () => stage.Text = $"{name} has greeted."));
            stage.Button($"{name} walks for two seconds", () => friends.CharacterActionLoopAndSlow(name, "walk", 2000));
        }
    }

    private static void ShowLook(KitStage stage)
    {
        var friend = Figure(stage).Add<SpineBlendingAnimPlayer>();
        var apple = stage.Thing("red apple", 500, 200, 160).Add<DragObject>();
        apple.OnBeginDragEvent += (_, _) => friend.DragStart(apple.Node);
        apple.OnEndDragEvent += (_, _) => friend.DragEnd();
        stage.Text = "Carry the apple about: he looks after it.";
    }

    private static void ShowCharacter(KitStage stage)
    {
        var friend = Figure(stage).Add<UICharacterAni_Base>();
        stage.Button("dance", () => friend.AniPlay("dance", loop: true));
        stage.Button("twice as fast", () => friend.SetAnimationTimeScale(2));
        // The figure is switched off only when the fade is over; done at once, nothing of the fade
        // would be seen.
        stage.Button("fade", () => friend.SetAlphaAni(1, 0, () => friend.SetActive(false)));
        stage.Button("be there", () =>
        {
            friend.SetAlpha(1);
            friend.SetViewAnimation();
        });
    }

    private static void ShowSteps(KitStage stage)
    {
        var friend = Figure(stage);
        // Kept by the handler as long as the figure is shown, so a walk after a rest counts on
        // from the last number.
        var steps = 0;
        friend.Add<KeyFrameCheck>(check =>
        {
            check.data = [new("walk", 0.1f), new("walk", 0.5f)];
            check.eventOn = _ =>
            {
                SoundLoader.PlaySfxFromKey(Tool_SoundKey.laneChange);
                stage.Text = $"{++steps} steps";
            };
        });
        stage.Button("walk", () => friend.Get<ISkeletonView>()!.State.Set(0, "walk", loop: true));
        stage.Button("stand", () => friend.Get<ISkeletonView>()!.State.Set(0, "idle", loop: true));
    }

    /// <summary>He raises his hand, and it stays up there as long as he waves.</summary>
    private static void ShowPart(KitStage stage)
    {
        var friend = Figure(stage);
        // The loop is cut from the animation's own length: if it lasts 2 seconds, the hand waves
        // between 0.8 and 1.2.
        var length = friend.Get<SkeletonRenderer>()!.Data!.FindNearestAnimation("greeting")!.Length;
        stage.Button("wave for ever", () => Greet(-1));
        stage.Button("wave three times more", () => Greet(3));
        // Before the first wave there is no SpineLoopPlay on the figure, and the button then does
        // nothing.
        stage.Button("let it end", () => friend.Get<SpineLoopPlay>()?.LoopEndOn());

        // Starts the greeting from its beginning and then has its middle part repeated; -1 repeats
        // without end, until LoopEndOn.
        void Greet(int times)
        {
            friend.Get<ISkeletonView>()!.State.PlayOnce("greeting");
            KrunetUtil.SpineLoopPlay(friend, "greeting", length * 0.4f, length * 0.6f, times);
        }
    }

    private static void ShowList(KitStage stage)
    {
        var player = SpineAnimationPlayer.CreatePlayer(Figure(stage));
        stage.Text = "Once or twice this, then two or three times that, for ever.";
        // The list is made once, here, and each press calls StartPlay on that same one. Its
        // numbers are the least and the most repeats, so "clap" comes two or three times.
        stage.Button("begin", new RepeatAnimPlayer(player, [new("greeting", 1, 2), new("clap", 2, 3)]).StartPlay);
        stage.Button("something else", () => player.Play("idle", loop: true));
    }

    private static void ShowTracks(KitStage stage)
    {
        // The third value is the height, so the shadow's own height draws it at its natural size.
        var shadow = stage.Table.Picture(s_shadow, new(0, Ground), s_shadow.Size.Y).Node;
        var actor = new Actor(Figure(stage)).SetShadow(shadow).AddTo(stage.Table);
        actor.OnAnimationStart += part => stage.Text = $"{part.Name}";
        stage.Button("greet, then clap twice", () => actor.SetTrack(new Sequential().Add("greeting").Add("clap", 2)));
        stage.Button("one of three, never the same twice", () => actor.SetTrack(new Randomly(1).Add("greeting").Add("clap").Add("jump"), 0));
        // The aim depends on the alpha at the press: while it is still fading down and at 0.7, a
        // press brings it back to 1.
        stage.Button("half there", () => actor.Alpha.To(actor.Alpha.Get() < 1 ? 1 : 0.5f, 0.5f));
        stage.Button("without a shadow", () => actor.DoHideShadow(0.5f));
        stage.Button("with one", () => actor.DoShowShadow(0.5f));
    }

    private static void ShowLock(KitStage stage)
    {
        var own = Figure(stage, Rigs.Opener(Pictures.Get("locked"), Pictures.Get("unlocked"), 400)).Add<PlavoOnOffSpineAnimator>();
        own.OnOnOffChange += isOn => stage.Text = isOn ? "It is open." : "It is closed.";
        stage.Button("open", () => own.PlayOnAnimation());
        stage.Button("close", () => own.PlayOffAnimation());
    }

    private static void ShowChance(KitStage stage)
    {
        var figure = Figure(stage).Add<PlavoSpineAnimator>();
        // The weights go by the order of Add: 3 to 1 means a greeting in three of four draws on
        // average, so four greetings in a row can happen.
        var often = new RandomlyEnumerator<PlavoSpineAniInfo>().Add(One("greeting")).Add(One("jump")).SetProbabilities(3, 1);
        stage.Button("four times, mostly a greeting", () => figure.SetAnimation(new RepetitiveEnumerator<PlavoSpineAniInfo>(often, 4)));

        PlavoSpineAniInfo One(string name) => new(name) { OnStart = _ => stage.Text = name };
    }

    private static void ShowKeys(KitStage stage)
    {
        // Here "happy" stands for a choice of animations, while "dance" below is asked for by its
        // own name.
        var figure = Figure(stage).Add<UlviSkeletonGraphicAssist>(static own => (own.animNameKeyValue["happy"], own.delayOnLoop) = (["clap", "jump", "clear"], 0.5f));
        stage.Button("be happy, in one way or another", () => figure.Play("happy"));
        stage.Button("dance", () => figure.Play("dance", loop: true, mixDuration: 0.3f));
        stage.Button("come to rest", () => figure.Stop(0.3f));
    }

    private static void ShowPaint(KitStage stage)
    {
        var car = Figure(stage, Vehicles.Get("car")).Get<ISkeletonView>()!;
        foreach (var paint in new[] { "green", "yellow" })
            stage.Button(paint, () => SkeletonGraphicUtil.SetContinuouslySkin(car, paint));
        stage.Button("drive", () => car.State.Set(0, "move", loop: true));
    }

    private static void ShowMicrophone(KitStage stage)
    {
        var friend = Figure(stage, x: 500).Get<ISkeletonView>()!;
        var figure = stage.Table.Figure(Things.MicrophoneFigure, new(-100, -100));
        figure.Node.Area(new(220));
        var spine = figure.Node.Add<DrissoMonoSpineController>(static own => own.states = [new("Waiting", "waiting"), new("Processing", "processing")]);
        var recorder = figure.Node.Add<DrissoRecoder>(own => (own.spine, own.reactions) = (spine, [Command("jump"), Command("dance")]));
        recorder.onFail += () => stage.Text = "Nobody knows this command.";
        recorder.onError += () => stage.Text = "There is no microphone.";
        stage.Text = "Touch the microphone, and say \"jump\" or \"dance\".";
        // These buttons hand the words straight to the callback, so the reactions can be tried
        // without a microphone. No reaction is made for "sleep", which leads to onFail.
        foreach (var words in new[] { "jump", "dance", "sleep" })
            stage.Button($"as if \"{words}\" was said", () => recorder.OnRecordCallback(ERecordState.Complete, 0, words));

        Reaction Command(string name) => new([name], () => friend.State.PlayOnce(name));
    }

    /// <summary>
    /// A default value must be a constant, so null stands for Bimo.
    /// </summary>
    private static Node Figure(KitStage stage, SkeletonData? figure = null, float x = 100) =>
        stage.Table.Figure(figure ?? Cast.Bimo, new(x, Ground), size: 1.3f, order: 10).Node;

    /// <summary>
    /// The ellipse reaches from -150 to 150 and from -30 to 30 and so fills the 300 by 60 picture
    /// around its middle.
    /// </summary>
    private static readonly Picture s_shadow = Picture.Draw("shadow", 300, 60, static p => p.Fill(Shape.Ellipse(new(-150, -30, 300, 60)), Colors.Ink.WithAlpha(0.2f)));

    private sealed class Actor(Node figure) : YarloActor<Actor>(figure)
    {
        public override void PlayDefault() => SetTrack("idle", 0);
    }
}
