namespace Tovana.Contents.Social.SE602;

/// <summary>Somebody looks up at a ball, and runs into a sandcastle.</summary>
public sealed class SorryStage : MomentStage
{
    private const float RunSeconds = 1.5f, BuildSeconds = 1.6f, BallUp = 540;

    private static readonly Color s_sand = Color.Rgb(0xE3B873);

    private static readonly Picture s_heap = Picture.Draw("heap of sand", 320, 110, static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-158, -54).Curve(-120, 4, -70, 10).Curve(-30, 44, 24, 22).Curve(70, 26, 92, -6).Curve(140, -14, 158, -54).Close()), s_sand);
        foreach (var (x, y, size) in new[] { (-92f, -18f, 26f), (30, -4, 32), (104, -36, 20) })
            p.Fill(Shape.Circle(new(x, y), size), s_sand.Darker(0.08f));
        p.Draw(Pictures.Get("triangular flag"), Rect.Around(new(-30, 22), new(50)));
    });

    public SpriteRenderer castle = null!;
    public Node ball = null!;

    /// <summary>Where he is when he hits the castle, and where he stands then.</summary>
    public Vector2 hit, place;

    public string oh = "";

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, oh);

    protected override void OnCreate()
    {
        base.OnCreate();
        ball.Position = speaker.Node.Position + new Vector3(200, BallUp, 0);
    }

    protected override async Task Happen()
    {
        SoundLoader.PlayFromKey(hi);
        ball.JumpTo(hit + new Vector2(1300, 100), 260, RunSeconds * 1.4f);
        await speaker.Go(new(hit, 0), Gait.Run, Visit, RunSeconds);
        SoundLoader.PlaySfxFromKey(SE602_SoundKey.crumble);
        Node.Effect(Particles.Splash with { Colors = [s_sand, s_sand.Darker(0.12f)], Also = [] }, order: 60).PlayOnce(castle.Node.Position);
        Show(s_heap);
        speaker.State.PlayOnce("stagger");
        friend.Feel(Mood.Sad);
        await SoundLoader.Quiet(Visit);
        await Task.WhenAll(Say(oh), speaker.Go(new(place, 0), Gait.Walk, Visit));
        speaker.Feel(Mood.Sad);
    }

    protected override async Task GoOn()
    {
        speaker.Feel(Mood.Calm);
        foreach (var one in new[] { speaker, friend })
            one.State.Set(0, "dig", loop: true);
        SoundLoader.PlaySfxFromKey(SE602_SoundKey.build);
        await Pause(BuildSeconds / 2);
        Show(Things.SandCastle(2));
        await castle.Node.ScaleTo(castle.Node.LocalScale * 1.15f, BuildSeconds / 2).From(castle.Node.LocalScale * 0.3f).Ease(Ease.OutBack).Finished(Visit);
        foreach (var one in new[] { speaker, friend })
            one.State.Set(0, "idle", loop: true);
        Cheer();
        await Pause(0.6f);
    }

    /// <summary>Puts another picture there, in its own size, on the same ground.</summary>
    private void Show(Picture look)
    {
        var ground = castle.Node.Position.Y - (castle.Sprite!.Size.Y * castle.Node.Scale.Y / 2);
        castle.Sprite = new(look) { PixelsPerUnit = 1 };
        castle.Node.Position = castle.Node.Position with { Y = ground + (look.Size.Y / 2) };
    }
}
