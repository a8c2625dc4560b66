namespace Tovana.Contents.Math.MS610.Scripts;

/// <summary>Clears the building site, if it is touched twice: it pushes everything out of sight.</summary>
public sealed class MS610_Digger : Component
{
    private const float PushSeconds = 3, BackSeconds = 1.2f, OutOfSight = 1500;

    public SkeletonRenderer look = null!;

    /// <summary>What else keeps the solids on the site.</summary>
    public Collider[] walls = [];

    /// <summary>Drives across, and comes back from the other side.</summary>
    /// <param name="atTheEnd">Called when everything is pushed away.</param>
    public async Task Push(Action atTheEnd, CancellationToken visit)
    {
        var home = Node.LocalPosition;
        SwitchWalls(false);
        look.State.Set(0, "move", loop: true);
        await Node.MoveLocalTo(home with { X = -OutOfSight }, PushSeconds).Ease(Ease.InQuad).Finished(visit);
        atTheEnd();
        SwitchWalls(true);
        Node.LocalPosition = home with { X = OutOfSight };
        await Node.MoveLocalTo(home, BackSeconds).Ease(Ease.OutQuad).Finished(visit);
        look.State.Set(0, "idle", loop: true);
    }

    private void SwitchWalls(bool isOn)
    {
        foreach (var wall in walls)
            wall.Enabled = isOn;
    }
}
