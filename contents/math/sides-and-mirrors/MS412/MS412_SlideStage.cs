namespace Tovana.Contents.Math.MS412;

/// <summary>The wind slides several shapes away, and the child finds the one that was there.</summary>
public sealed class MS412_SlideStage : MS412_Stage
{
    /// <summary>Others that are blown away, where they land, and the keys of why they don't belong there.</summary>
    public (LivingShape Shape, Vector2 Landing, string Reason)[] others = [];

    private DropPlace _place = null!;
    private Vector3[] _homes = [];

    protected override bool IsChoice => true;

    /// <summary>Whoever is left alone.</summary>
    protected override IEnumerable<LivingShape> Surprised => characters.Skip(1);

    protected override Task Run()
    {
        _place = blank.Get<DropPlace>()!;
        _place.Takes = piece => piece.Node == Lost.Node;
        Listen(Lost, "");
        foreach (var (shape, _, reason) in others)
            Listen(shape, reason);
        return base.Run();
    }

    protected override void Blow()
    {
        _homes = [.. others.Select(static other => other.Shape.Node.Position)];
        Lost.Node.MoveTo(landing, BlowSeconds);
        foreach (var (shape, there, _) in others)
            shape.Node.MoveTo(there, BlowSeconds);
    }

    protected override void Land() => blank.Pulse(1.2f, 0.5f);

    private void Listen(LivingShape shape, string reason)
    {
        var piece = shape.Node.Get<LoosePiece>()!;
        piece.Dropped += _ => Judge(shape, reason);
        piece.Slipped += _ =>
        {
            SoundLoader.PlaySfxFromKey(MS412_SoundKey.c0462_14_boing);
            cloud.Figure.State.PlayOnce("curious");
        };
        piece.Tapped += _ =>
        {
            if (reason.Length == 0)
                piece.Settle(_place);
            Judge(shape, reason);
        };
    }

    private void Judge(LivingShape shape, string reason)
    {
        if (reason.Length == 0)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(MS412_SoundKey.mn412_object_drop_4);
            // The others only came along: the wind brings them back.
            SoundLoader.PlaySfxFromKey(MS412_SoundKey.blowsuccess01);
            foreach (var (other, home) in others.Zip(_homes))
                other.Shape.Node.MoveTo(home, BlowSeconds);
            Finish().Forget();
            return;
        }
        shape.Figure.State.PlayOnce("wrong");
        MissAndHelp(MS412_SoundKey.mm501_wrongtouch_3, cloud.Figure);
        SoundLoader.PlayFromKey(reason);
    }
}
