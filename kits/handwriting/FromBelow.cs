namespace Tovana.Modules.HandWriting;

/// <summary>What the child answers with comes up from below the screen, and goes there again.</summary>
public static class FromBelow
{
    private const float Seconds = 0.8f, SecondsToWrite = 0.3f, Depth = 900;

    /// <summary>Comes to where it was placed.</summary>
    public static Task RiseFromBelow(this Node panel, CancellationToken token) => panel.Rise(Seconds, Ease.OutBack, token);

    /// <summary>The same for what the child writes on: it stands there before a finger can reach it, so that no line is lost.</summary>
    public static Task RiseToWriteOn(this Node panel, CancellationToken token) => panel.Rise(SecondsToWrite, Ease.OutQuad, token);

    /// <summary>Goes out of sight, and can rise again then.</summary>
    public static async Task SinkBelow(this Node panel, CancellationToken token)
    {
        var place = panel.LocalPosition;
        await panel.MoveBy(new(0, -Depth), Seconds).Ease(Ease.InBack).Finished(token);
        (panel.IsSwitchedOn, panel.LocalPosition) = (false, place);
    }

    private static async Task Rise(this Node panel, float seconds, Ease ease, CancellationToken token)
    {
        var place = panel.LocalPosition;
        panel.LocalPosition = place - new Vector3(0, Depth, 0);
        panel.IsSwitchedOn = true;
        await panel.MoveLocalTo(place, seconds).Ease(ease).Finished(token);
    }
}
