namespace Tovana.Contents.Logic.LS410;

/// <summary>A friend pops up behind a table and gets a present. The toy in it is in pieces; the child builds it on its shadow, and the friend takes it.</summary>
public sealed class LS410Stage : UlviPuzzleQnAStage
{
    private const float Depth = 500, RiseSeconds = 0.9f, SinkSeconds = 0.9f, LockSeconds = 1, DropSeconds = 1, ShadowSeconds = 1.5f, StepSeconds = 0.5f, CatchSeconds = 0.5f, BounceSeconds = 0.5f, JoySeconds = 1.5f, InArms = 0.31f, Hasty = 2;

    private static readonly string[] s_wrong = ["wrong", "refusal"];

    private static readonly Vector2 s_from = new(500, 80), s_step = new(180, 0), s_arms = new(50, 125);

    public SkeletonRenderer hero = null!;

    /// <summary>The closed present, and its shadow.</summary>
    public Node box = null!, boxShadow = null!;

    /// <summary>What the friend says: when it comes, about the whole toy, and, the first and the last time, with the toy in its hand.</summary>
    public string helloKey = "", wholeKey = "", thanksKey = "";

    internal BuiltPicture toy = null!;

    /// <summary>The parts, in the order of the pieces.</summary>
    internal BuiltPart[] parts = [];

    public LS410Stage() => smokeDelayHandle_ShowBlank = 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        Array.ForEach(interactionObjects, static piece => piece.interactionLockTime_OnFailed = LockSeconds);
        hero.Node.IsSwitchedOn = box.IsSwitchedOn = boxShadow.IsSwitchedOn = puzzle.Node.IsSwitchedOn = puzzle.tray.IsSwitchedOn = false;
    }

    protected override async Task PostProcessBegin()
    {
        hero.Node.IsSwitchedOn = true;
        hero.Node.LocalPosition -= new Vector3(0, Depth, 0);
        hero.Node.MoveBy(new(0, Depth), RiseSeconds).Ease(Ease.OutBack);
        SoundLoader.PlayFromKey(LS410_SoundKey.rise);
        var hello = Say(helloKey);
        await Pause(RiseSeconds);
        Act("greeting");
        await Task.WhenAll(hello, Drop());
    }

    protected override void OnSmokeAnimation()
    {
        SoundLoader.PlayFromKey(LS410_SoundKey.explode);
        puzzle.ComeInCloud(smokeDelayHandle_ShowBlank);
        Unpack().Forget();
        Act("surprise");
    }

    protected override void OnInteractionObjectVisible() => hero.State.Set(0, "smile", loop: true);

    protected override void OnComplete(Node answerObject, Node questionObject, bool all)
    {
        SoundLoader.PlayFromKey(LS410_SoundKey.touch);
        if (!all)
            SoundLoader.PlayFromKey(parts[NumberOf(answerObject)].Name);
    }

    protected override void OnCompleteBlockMoved()
    {
        SoundLoader.PlayFromKey(LS410_SoundKey.right);
        React("correct");
    }

    protected override void OnWrong(Node go)
    {
        SoundLoader.PlayFromKey(LS410_SoundKey.fail);
        var part = parts[NumberOf(go)];
        // Two parts may look alike, and only belong on different sides.
        var other = Array.Find(interactionObjects, piece => piece.dropCouple == GapAt(go));
        SoundLoader.PlayFromKey(other is not null && parts[NumberOf(other.Node)].Name == part.Name ? LS410_SoundKey.other_side : part.Hint);
        React(Game.Random.Pick(s_wrong)).TimeScale = Hasty;
    }

    protected override async Task OnCompleteAllBlockMoved()
    {
        SoundLoader.PlayFromKey(LS410_SoundKey.whole);
        await Task.WhenAll(Say(wholeKey), Take(hero.State.PlayOnce("clear").Duration));
        await Task.WhenAll(thanksKey.Length > 0 ? Say(thanksKey) : Pause(hero.CallInTurn(Cry.Joy)), Pause(JoySeconds));
        if (IsLastStage)
            return;
        hero.Node.MoveBy(new(0, -Depth), SinkSeconds).Ease(Ease.InQuad);
        await Pause(SinkSeconds);
    }

    private void Act(string animation) => hero.State.PlayOnce(animation);

    /// <summary>While the child builds, the friend smiles again after that.</summary>
    private TrackEntry React(string animation) => hero.State.PlayOnce(animation, then: "smile");

    private async Task Drop()
    {
        await Pause(StepSeconds);
        SoundLoader.PlayFromKey(LS410_SoundKey.falling);
        box.IsSwitchedOn = true;
        boxShadow.ExFadeActive(true, ShadowSeconds);
        var place = box.LocalPosition;
        box.LocalPosition += new Vector3(s_from, 0);
        box.LocalScale = new(0.5f);
        box.Effect(Particles.SmallTwinkle).PlayOnce();
        box.ScaleTo(1, DropSeconds);
        box.JumpTo(box.Parent!.Position + place, s_from.Y, DropSeconds);
        await Pause(DropSeconds);
    }

    /// <summary>The present is seen in the cloud until the shadows of the parts are there.</summary>
    private async Task Unpack()
    {
        await Pause(smokeDelayHandle_ShowBlank);
        box.IsSwitchedOn = false;
        boxShadow.ExFadeActive(false, 0);
    }

    private async Task Bounce()
    {
        var length = SoundLoader.PlayFromKey(LS410_SoundKey.bounce);
        puzzle.Node.JumpTo(puzzle.Node.Position, 40, BounceSeconds);
        await Pause(length + BounceSeconds);
        SoundLoader.PlayFromKey(LS410_SoundKey.bounce);
        puzzle.Node.JumpTo(puzzle.Node.Position, 40, BounceSeconds);
        await Pause(BounceSeconds);
    }

    private async Task StepNearer(float after)
    {
        await Pause(after);
        await hero.Go(hero.Node.Position + new Vector3(s_step, 0), Gait.Walk, Visit);
    }

    /// <summary>The friend is glad, steps nearer, and catches the toy.</summary>
    private async Task Take(float gladSeconds)
    {
        await Task.WhenAll(Bounce(), StepNearer(gladSeconds));
        SoundLoader.PlayFromKey(LS410_SoundKey.falling);
        var size = hero.Node.LocalScale.X;
        puzzle.Node.JumpTo(hero.Node.Position + new Vector3(s_arms * size, 0), 120, CatchSeconds);
        puzzle.Node.ScaleTo(InArms * size, CatchSeconds);
        await Pause(CatchSeconds);
        SoundLoader.PlayFromKey(LS410_SoundKey.caught);
        Node.Effect(Particles.Burst).PlayOnce(puzzle.Node.Position);
        puzzle.Node.IsSwitchedOn = false;
        hero.Put(Fit.Before, toy.Picture, toy.Picture.Size.Y * InArms, s_arms);
        Act("happy");
    }
}
