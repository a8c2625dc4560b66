namespace Tovana.Modules.Fishing;

/// <summary>Fish swim, and hooks hang in the water: the child brings together what belongs together, by taking either.</summary>
public abstract class FishingStage : StageBase
{
    private const float Above = 900, FishHome = 0.5f, HookHome = 1.5f, AtHome = 0.1f;
    private const int OverFish = 40;

    private static readonly ParticleSettings s_bubbles = Particles.Bubbles with { Area = new(70, 0), Size = (16, 40), Life = (0.8f, 1.5f), Rate = 12 };

    public List<MN407Fish> fishList = [];
    public List<MN407Hook> ropeList = [];

    private double _stirredUntil;

    protected override Task Run()
    {
        var bubbles = Node.Effect(s_bubbles, order: OverFish);
        foreach (var one in fishList.Concat<MN407Catch>(ropeList))
        {
            one.piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.Take);
            one.piece.Dropped += drop => FishingCheck(one, drop);
            one.piece.Slipped += drop => GoAside(one, drop.Place);
            one.piece.StaysWhenWrong = true;
            // Bubbles rise from what is pulled through the water.
            one.piece.OnBeginDragEvent += (_, _) => bubbles.PlayOnce(one.Node.Position);
            one.piece.OnDragEvent += (_, _) =>
            {
                bubbles.Node.Position = one.Node.Position;
                StirWater();
            };
            one.piece.OnEndDragEvent += (_, _) => bubbles.Stop();
        }
        foreach (var fish in fishList)
        {
            fish.piece.OnBeginDragEvent += (_, _) =>
            {
                // One that still shakes at a wrong hook isn't at home there.
                if (fish.IsSwimming)
                    fish.piece.KeepHome();
            };
            WhenTapped(fish.Node, () =>
            {
                SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.Take);
                fish.Wriggle();
            }).ClickPredicate += (_, _) => fish.IsClear;
        }
        return Begin();
    }

    protected override void OnCreate()
    {
        foreach (var rope in ropeList)
        {
            rope.piece.KeepHome();
            rope.Node.LocalPosition += new Vector3(0, Above, 0);
        }
    }

    /// <summary>Fish make room for each other.</summary>
    protected override void OnUpdate()
    {
        foreach (var fish in fishList)
            foreach (var other in fishList)
                fish.Evade(other);
    }

    /// <summary>How long a wrong one shakes before it goes back.</summary>
    protected virtual float ShakeSeconds => 0.8f;

    /// <summary>Whether the fish shakes, also where a wrong hook has come to it; else whichever was carried.</summary>
    protected virtual bool ShakesFish => false;

    /// <summary>How long the hooks take to come down.</summary>
    protected virtual float DropSeconds => 1;

    /// <summary>The key of why a fish doesn't belong on a hook, where the app can't tell it by itself.</summary>
    protected virtual string WhyNot(MN407Fish fish, MN407Hook hook) => "";

    /// <summary>Whether it is a mistake to bring this to a wrong one.</summary>
    protected virtual bool IsAnswer(MN407Catch carried) => true;

    /// <summary>What comes of a fish, or a hook, that was let go where there is only water, or where another one hangs already.</summary>
    protected virtual void OnBeside(MN407Catch carried, bool isTaken) => SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.MoveBack);

    /// <summary>From the first word to the child's turn.</summary>
    protected abstract Task Begin();

    /// <summary>What comes of a fish that hangs on its hook.</summary>
    protected abstract Task Caught(MN407Fish fish, MN407Hook hook);

    /// <summary>The hooks go up out of sight, and come back empty with <see cref="DropRopes"/>.</summary>
    protected async Task PullRopes()
    {
        await Task.WhenAll(ropeList.Select(rope => rope.Node.MoveLocalTo(rope.piece.Home + new Vector3(0, Above, 0), 1).Ease(Ease.InBack).Finished(Visit)));
        foreach (var rope in ropeList)
            rope.Empty();
    }

    /// <summary>The hooks come down, and the fish begin to swim.</summary>
    protected async Task DropRopes()
    {
        SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.WaterDrop);
        foreach (var rope in ropeList)
            rope.Node.MoveBy(new(0, -Above), DropSeconds).Ease(Ease.OutBack);
        await Pause(DropSeconds);
        foreach (var fish in fishList)
            fish.IsSwimming = true;
    }

    /// <summary>One hears the water as long as something is pulled through it.</summary>
    private void StirWater()
    {
        if (Game.Clock.Time > _stirredUntil)
            _stirredUntil = Game.Clock.Time + SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.Stir);
    }

    private void GoAside(MN407Catch carried, DropPlace? place)
    {
        OnBeside(carried, isTaken: fishList.Concat<MN407Catch>(ropeList).Any(other => other.IsClear && (other.place == place || other.place.Covers(carried.Node.Position))));
        GoHome(carried).Forget();
    }

    /// <summary>One sees that they don't belong together. Once what was carried is back, the hand shows whoever needs help what was meant for the one it has missed, else what comes next.</summary>
    private async Task GoBack(MN407Catch carried, MN407Fish? meant, bool needsHelp)
    {
        var shaken = ShakesFish && meant is not null ? meant : carried;
        var fish = shaken as MN407Fish;
        fish?.IsSwimming = false;
        var home = shaken == carried ? Task.CompletedTask : GoHome(carried);
        await shaken.Node.ShakePlace(new(15, 0), ShakeSeconds).Finished(Visit);
        await Wait.NextFrame(Visit);
        // Whoever was quick has caught the right one, and that has ended the shaking.
        if (!shaken.piece.Enabled)
            return;
        fish?.IsSwimming = true;
        await home;
        // The child may have taken it again.
        if (shaken == carried && carried.piece.IsLoose)
        {
            SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.MoveBack);
            await GoHome(carried);
        }
        if (needsHelp)
            await (meant is null ? ShowNextMove(Visit) : ShowHookOf(meant));
    }

    /// <summary>The hand takes the fish with which the child has erred to its hook, if there is one, and else shows what comes next.</summary>
    private async Task ShowHookOf(MN407Fish fish)
    {
        // The child may be trying again, and get it right.
        await Wait.Until(() => Interact is { CanInteractAndNotInteracting: true }, Visit);
        if (fish.IsClear)
            return;
        if (ropeList.Find(rope => rope.place.Takes(fish.piece)) is not { } own)
            await ShowNextMove(Visit);
        else if (HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(fish.Node, own.Node)) is { } hand)
            await hand.SequenceToUniTask(Visit);
    }

    /// <summary>Whoever takes a fish again that stays where it is needn't wait.</summary>
    private static Task GoHome(MN407Catch carried) =>
        carried.piece.GoHome(carried is MN407Hook ? HookHome : carried.piece.Home == carried.Node.LocalPosition ? AtHome : FishHome);

    private void FishingCheck(MN407Catch carried, Drop drop)
    {
        var pair = new[] { carried, drop.Place?.Node.Get<MN407Catch>() };
        // Where another fish swims by is only water.
        if (pair.OfType<MN407Fish>().FirstOrDefault() is not { } fish || pair.OfType<MN407Hook>().FirstOrDefault() is not { } hook)
        {
            if (!CountsSlips)
            {
                GoAside(carried, drop.Place);
                return;
            }
            SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.FailBubble);
            GoBack(carried, carried as MN407Fish, Miss()).Forget();
            OnBeside(carried, isTaken: false);
            return;
        }
        if (drop.IsRight)
        {
            Hit();
            hook.Take(fish);
            SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.Catch);
            Caught(fish, hook).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(FishingStage_SoundKey.FailBubble);
        fish.figure.State.PlayOnce("wrong");
        GoBack(carried, fish, IsAnswer(carried) && Miss()).Forget();
        SoundLoader.PlayFromKeyIfNonePlaying(WhyNot(fish, hook));
    }
}
