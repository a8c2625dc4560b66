namespace Tovana.Contents.Coding.C0662;

/// <summary>The tower crane. It takes loads on its left side and builds with them on its right one.</summary>
public sealed class C0662CraneController : SiteMachine
{
    private const float HookSeconds = 0.6f, SwingSeconds = 1.1f, AngleSeconds = 1.3f, LightSeconds = 2, RestSeconds = 0.5f, HighestAngle = 26;

    public CraneArm arm = null!;
    public Node lamp = null!;
    public C0662CargoTruckController cargoTruck = null!;
    public C0662WoodStackController woodStack = null!;

    /// <summary>The hut gets wood, the tall house bricks.</summary>
    public C0662BuildingController house = null!, building = null!;

    public C0662ArchitectController architect = null!;

    private Node? _buildingMaterial;

    /// <summary>Told of each load that a finished building has no use for.</summary>
    public event Action? Wasted;

    /// <summary>How long the crane is busy with it. After a load it rests for a moment.</summary>
    public static float GetActionDuration(ECodingActionType action) => action switch
    {
        ECodingActionType.MoveCargo or ECodingActionType.MoveMaterial => (HookSeconds * 4) + (SwingSeconds * 2) + RestSeconds,
        ECodingActionType.Turn360 => SwingSeconds * 2,
        ECodingActionType.ControlAngle => AngleSeconds * 2,
        _ => LightSeconds,
    };

    public async Task PlayAction(ECodingActionType action, CancellationToken token)
    {
        lamp.IsSwitchedOn = false;
        architect.PlayAction(action);
        switch (action)
        {
            case ECodingActionType.MoveCargo:
                await HookAsync(cargoTruck.Pick, token);
                Carry(cargoTruck.GetCargoInstance());
                var trip = cargoTruck.CarryCargo();
                await BuildAsync(building, C0662_SoundKey.C0662CargoLanding, isBehind: true, token);
                // It's back with new bricks before the crane is.
                await trip;
                break;
            case ECodingActionType.MoveMaterial:
                await HookAsync(woodStack.Pick, token);
                Carry(woodStack.SpawnWoodInstance());
                await BuildAsync(house, C0662_SoundKey.C0662WoodLanding, isBehind: false, token);
                break;
            case ECodingActionType.Turn360:
                await TurnAround(token);
                break;
            case ECodingActionType.ControlAngle:
                var lifted = Move(() => arm.Lift, lift => arm.Lift = lift, HighestAngle, AngleSeconds).BackAndForth(2).Finished(token);
                // As far as for wood; but the jib is lifted meanwhile, and the hook touches nothing.
                var lowered = Move(() => arm.Rope, rope => arm.Rope = rope, arm.HeightOf(woodStack.Pick.Y), AngleSeconds).BackAndForth(2).Finished(token);
                await Aloud(Task.WhenAll(lifted, Aloud(lowered, C0662_SoundKey.C0662CraneHookMoving)), C0662_SoundKey.C0662CraneJibMoving);
                break;
            case ECodingActionType.LightOn:
                SoundLoader.PlaySfxFromKey(C0662_SoundKey.C0662LightOn);
                lamp.IsSwitchedOn = true;
                break;
        }
    }

    /// <summary>Once around: before the mast, and back behind it.</summary>
    public async Task TurnAround(CancellationToken token)
    {
        await Aloud(Swing(-180, token, SwingSeconds * 2), C0662_SoundKey.C0662CraneJibMoving);
        arm.Turn = 180;
    }

    /// <summary>At rest, with nothing on its hook.</summary>
    public override void Reset()
    {
        base.Reset();
        _buildingMaterial?.Destroy();
        _buildingMaterial = null;
        (arm.Turn, arm.Lift, arm.Reach, arm.Rope) = (180, 0, CraneArm.ReachAtRest, CraneArm.RopeUp);
        lamp.IsSwitchedOn = false;
    }

    /// <summary>Brings the load over, builds with it, and comes back.</summary>
    /// <param name="isBehind">Whether it swings behind the mast, or before it.</param>
    private async Task BuildAsync(C0662BuildingController target, string landing, bool isBehind, CancellationToken token)
    {
        await RopeAsync(CraneArm.RopeUp, token);
        await SwingAsync(isBehind ? 360 : 0, token);
        await RopeAsync(arm.HeightOf(target.Top + SitePictures.LoadHeight), token);
        SoundLoader.PlaySfxFromKey(landing);
        _buildingMaterial?.Destroy();
        _buildingMaterial = null;
        if (target.CanUpgrade)
            target.Upgrade();
        else
            Wasted?.Invoke();
        await RopeAsync(CraneArm.RopeUp, token);
        var back = Swing(180, token);
        // With the bricks gone one hears the truck instead.
        await (isBehind ? back : Aloud(back, C0662_SoundKey.C0662CraneJibMoving));
    }

    /// <summary>The trolley goes there while the hook comes down.</summary>
    private async Task HookAsync(Vector2 place, CancellationToken token)
    {
        var reach = MathF.Abs(place.X - arm.Node.Position.X);
        await Task.WhenAll(Move(() => arm.Reach, value => arm.Reach = value, reach, HookSeconds).Finished(token), RopeAsync(arm.HeightOf(place.Y), token));
    }

    private void Carry(Node load)
    {
        SoundLoader.PlaySfxFromKey(C0662_SoundKey.C0662CraneHooking);
        load.SetParent(arm.hook);
        load.LocalPosition = Vector3.Zero;
        _buildingMaterial = load;
    }

    private Task RopeAsync(float length, CancellationToken token) =>
        Aloud(Move(() => arm.Rope, rope => arm.Rope = rope, length, HookSeconds).Finished(token), C0662_SoundKey.C0662CraneHookMoving);

    private Task SwingAsync(float turn, CancellationToken token) => Aloud(Swing(turn, token), C0662_SoundKey.C0662CraneJibMoving);

    private Task Swing(float turn, CancellationToken token, float seconds = SwingSeconds) => Move(() => arm.Turn, value => arm.Turn = value, turn, seconds).Finished(token);
}
