namespace Tovana.Contents.Exp.E0661;

/// <summary>Five animals hide in the reef, and the child finds them in any order. Beside them the water only bubbles.</summary>
public sealed class E0661Stage14 : VaskStageBase<ShareData>
{
    private const float FrameHeight = 400, SlideSeconds = 0.5f;

    private ParticleSystem _touch = null!, _clear = null!;

    public List<E0661QuizItem> items = [];

    /// <summary>Shows who has to be found. It comes from above.</summary>
    public Node frame = null!;

    public SkeletonRenderer bimo = null!;

    /// <summary>Where else a child looks for animals, and the key of what it hears there.</summary>
    public List<(Rect Place, string Remark)> decoys = [];

    /// <summary>One sees first who has come out.</summary>
    protected override float SecondsAfterRight => 0.5f;

    protected override void OnCreate()
    {
        choices = answers = items.ConvertAll(static item => item.Node);
        base.OnCreate();
        // They have been there all the time.
        choices.ForEach(static animal => animal.IsSwitchedOn = true);
        frame.LocalPosition = new(0, FrameHeight, 0);
        (_touch, _clear) = (Node.Effect(Particles.Bubbles, order: 70), Node.Effect(Particles.Confetti, order: 70));
        var water = new Node("water", Node);
        water.Area(new(Backdrop.Width, Backdrop.Height));
        WhenTouched(water, Bubble);
    }

    protected override async Task Appear()
    {
        GiveTask(E0661_SoundKey.Narration2);
        SoundLoader.PlaySfxFromKey(E0661_SoundKey.MapTile);
        await frame.MoveYTo(0, SlideSeconds).Finished(Visit);
    }

    protected override Task Wrong(Node choice) => Task.CompletedTask;

    protected override Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(E0661_SoundKey.GameTouch);
        bimo.State.PlayOnce("correct");
        var item = choice.Get<E0661QuizItem>()!;
        item.Clear();
        return Say(item.remark);
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        SoundLoader.PlaySfxFromKey(E0661_SoundKey.GameClear);
        _clear.PlayOnce();
        bimo.State.Set(0, "cheer", loop: true);
        await Say(E0661_SoundKey.Narration8);
        await Pause(1);
    }

    private void Bubble(Vector3 at)
    {
        SoundLoader.PlaySfxFromKey(E0661_SoundKey.Bubble);
        _touch.PlayOnce(at);
        var place = Node.ToLocal(at).AsVector2();
        if (Interact is { CanInteract: true } && decoys.Find(decoy => decoy.Place.Contains(place)).Remark is { } remark)
            SoundLoader.PlayFromKeyIfNonePlaying(remark);
    }
}
