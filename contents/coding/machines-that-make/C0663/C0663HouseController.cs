namespace Tovana.Contents.Coding.C0663;

/// <summary>A house of three floors that is being printed.</summary>
public sealed class C0663HouseController : Component
{
    /// <summary>So long one sees the wall in the smoke, and so long the gap.</summary>
    private const float BangSeconds = 0.5f;

    /// <summary>From the ground up.</summary>
    public IReadOnlyList<C0663HouseFloorController> floors = [];

    /// <summary>Roof, windows and door, which come when all walls are right.</summary>
    public Node decoration = null!;

    public PlavoParticleComponentPool explosions = null!;

    /// <summary>The lowest floor on which there is something to do.</summary>
    public C0663HouseFloorController StartFloor => floors.First(static floor => !floor.IsComplete);

    public C0663HouseFloorController NextFloor(C0663HouseFloorController floor) => floors[floor.floorNumber + 1];

    public void Renew()
    {
        decoration.IsSwitchedOn = false;
        foreach (var floor in floors)
            floor.Renew();
    }

    /// <summary>Only what was built is seen.</summary>
    public void OnFailed()
    {
        foreach (var floor in floors)
            floor.outline.IsSwitchedOn = false;
    }

    /// <summary>All that isn't finished goes up in smoke, from the top down.</summary>
    public async Task CollapseAsync(CancellationToken token)
    {
        foreach (var floor in floors.Reverse().Where(static floor => floor.IsAtStake))
        {
            SoundLoader.PlayFromKey(C0663_SoundKey.C0663FloorDestroyed);
            var area = floor.Area;
            foreach (var share in new[] { 0.2f, 0.5f, 0.8f })
                explosions.PlayParticle(new(area.Left + (area.Width * share), area.Center.Y, 0));
            await Wait.Seconds(BangSeconds, token);
            floor.Vanish();
            await Wait.Seconds(BangSeconds, token);
        }
    }

    /// <summary>The house becomes a home.</summary>
    public Task OnStageClear(float seconds, CancellationToken token)
    {
        SoundLoader.PlayFromKey(C0663_SoundKey.C0663HouseDecoAppear);
        return decoration.ExFadeActive(true, seconds).Finished(token);
    }

    protected override void OnCreate() => Renew();
}
