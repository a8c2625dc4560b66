namespace Tovana.Contents.Math.MS412;

/// <summary>The wind slides several shapes away, and the child finds the one that was there.</summary>
public sealed class MS412_SlideStage : MS412_Stage
{
    private const float LayingSeconds = 0.3f, ShakingSeconds = 0.5f, LookingSeconds = 0.5f;

    /// <summary>Others that are blown away, where they land, and the keys of why they don't belong there.</summary>
    public (LivingShape Shape, Vector2 Landing, string Reason)[] others = [];

    private DropPlace _place = null!;
    private Vector3[] _homes = [];

    protected override bool IsChoice => true;

    protected override bool CountsSlips => true;

    protected override IEnumerable<LivingShape> Blown => others.Select(static other => other.Shape).Prepend(Lost);

    /// <summary>While one is refused it can't be taken.</summary>
    protected override bool AreOthersHome => Array.TrueForAll(others, static other => other.Shape.Node.Get<LoosePiece>() is { Enabled: true, IsGoingHome: false });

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

    protected override void Land()
    {
        foreach (var alone in characters.Skip(1))
            alone.Figure.State.PlayOnce("surprise");
        foreach (var thing in Blown.Select(static shape => shape.Node).Prepend(blank))
            thing.Pulse(1.2f, 1);
    }

    /// <summary>The others only came along: the wind brings them back.</summary>
    protected override async Task Restore()
    {
        await Pause(LookingSeconds);
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.blowsuccess01);
        foreach (var ((shape, _, _), home) in others.Zip(_homes))
            shape.Node.MoveTo(home + new Vector3(0, shape.Rise, 0), BlowSeconds);
        await Pause(BlowSeconds + 1);
    }

    private void Listen(LivingShape shape, string reason)
    {
        var piece = shape.Node.Get<LoosePiece>()!;
        piece.StaysWhenWrong = true;
        piece.Dropped += drop =>
        {
            Judge(shape, drop.IsRight, reason);
            if (!drop.IsRight)
                (drop.Place is null ? piece.GoHome(LayingSeconds) : Refuse(piece)).Forget();
        };
        piece.Tapped += _ =>
        {
            var isRight = shape == Lost;
            if (isRight)
                piece.Settle(_place);
            Judge(shape, isRight, reason);
        };
    }

    private void Judge(LivingShape shape, bool isRight, string reason)
    {
        if (isRight)
        {
            Hit();
            Finish().Forget();
            return;
        }
        shape.Figure.State.PlayOnce("wrong");
        MissAndHelp(MS412_SoundKey.mm501_wrongtouch_3, cloud.Figure);
        SoundLoader.PlayFromKey(reason);
    }

    /// <summary>It lies in the empty place for a moment: one sees that it doesn't belong there.</summary>
    private async Task Refuse(LoosePiece piece)
    {
        piece.Enabled = false;
        await piece.Node.MoveTo(blank.Position, LayingSeconds).Finished(Visit);
        await piece.Node.ShakePlace(new(10), ShakingSeconds).Finished(Visit);
        piece.Enabled = true;
        await piece.GoHome(LayingSeconds);
    }
}
