namespace Tovana.Modules.HandWriting;

/// <summary>What the child answers with comes up from below the screen, and goes there again.</summary>
public static class FromBelow
{
    private const float Seconds = 0.8f, Depth = 900;

    /// <summary>Comes to where it was placed.</summary>
    public static async Task RiseFromBelow(this Node panel, CancellationToken token)
    {
        var place = panel.LocalPosition;
        panel.LocalPosition = place - new Vector3(0, Depth, 0);
        panel.IsSwitchedOn = true;
        await panel.MoveLocalTo(place, Seconds).Ease(Ease.OutBack).Finished(token);
    }

    /// <summary>Goes out of sight, and can rise again then.</summary>
    public static async Task SinkBelow(this Node panel, CancellationToken token)
    {
        var place = panel.LocalPosition;
        await panel.MoveBy(new(0, -Depth), Seconds).Ease(Ease.InBack).Finished(token);
        (panel.IsSwitchedOn, panel.LocalPosition) = (false, place);
    }
}
