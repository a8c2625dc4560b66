namespace Tovana.Contents.Math.MS610.Scripts;

/// <summary>Clears the building site, if it is touched twice: it pushes everything out of sight.</summary>
public sealed class MS610_Digger : Component
{
    private const float PushSeconds = 3, BackSeconds = 1.2f, OutOfSight = 1500, BesideSite = -600;

    public SkeletonRenderer look = null!;

    /// <summary>What else keeps the solids on the site.</summary>
    public Collider[] walls = [];

    /// <summary>Whether it is on its way, and can't be sent off again.</summary>
    public bool IsDriving { get; private set; }

    /// <summary>Drives across, and comes back from the other side.</summary>
    /// <param name="whenFree">Called when there is room to build again, though the digger is still to be seen.</param>
    /// <param name="atTheEnd">Called when everything is out of sight.</param>
    public async Task Push(Action whenFree, Action atTheEnd, CancellationToken visit)
    {
        var home = Node.LocalPosition;
        IsDriving = true;
        SwitchWalls(false);
        look.State.Set(0, "move", loop: true);
        var away = Node.MoveLocalTo(home with { X = -OutOfSight }, PushSeconds).Ease(Ease.InQuad).Finished(visit);
        await Wait.Until(() => Node.LocalPosition.X < BesideSite, visit);
        SwitchWalls(true);
        whenFree();
        await away;
        atTheEnd();
        Node.LocalPosition = home with { X = OutOfSight };
        await Node.MoveLocalTo(home, BackSeconds).Ease(Ease.OutQuad).Finished(visit);
        look.State.Set(0, "idle", loop: true);
        IsDriving = false;
    }

    private void SwitchWalls(bool isOn)
    {
        foreach (var wall in walls)
            wall.Enabled = isOn;
    }
}
