namespace Tovana.Contents.Exp;

/// <summary>The child sails over the sea, as long as it holds an arrow, from a buoy to a goal.</summary>
public abstract class SeaStage : RoadStage
{
    private const float BuoyAt = -1000, BuoyHeight = 260;
    private const int Before = 20;

    /// <summary>Water stops a ship nearly at once when the child lets go of the arrow.</summary>
    private const float Rolling = 10;

    private readonly List<DrivePedal> _pedals = [];

    /// <summary>Each way begins with the hand on the arrow.</summary>
    protected SeaStage() => showsHand = true;

    protected Ride Ship => drive.car.ride;

    /// <summary>Puts the ship into the water.</summary>
    /// <param name="way">How far it sails.</param>
    internal void Launch(Backdrop sea, OpenVehicle ship, float size, float way)
    {
        drive = Road.Add(Node, sea, ship, size, Sailing_SoundKey.Propeller);
        (drive.ahead, drive.lead, drive.car.Rolling, goal) = (240, 50, Rolling, way);
        barrier = Node.Picture(s_buoy, new(BuoyAt, Road.Lane + (BuoyHeight * 0.4f)), BuoyHeight, Before).Node;
        progress = DriveProgress.Add(Node, 0, goal, [], Colors.Blue, ship.Front.ToPicture());
    }

    protected override DriveTouch CreateTouch()
    {
        var touch = base.CreateTouch();
        _pedals.AddRange([DrivePedal.Add(touch, -1, Colors.Blue), DrivePedal.Add(touch, 1, Colors.Green)]);
        ShowPedals(false);
        // From there on the ship sails by itself.
        drive.Meet(goal - BrakingWay, float.MaxValue, () => ShowPedals(false));
        return touch;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The hand only ever holds the arrow that leads on.
        if (_pedals is [.., var forward])
            forward.IsShown = shareData?.HandGuide is { Node.IsActive: true };
    }

    protected void ShowPedals(bool areShown) => _pedals.ForEach(pedal => pedal.Node.IsSwitchedOn = areShown);

    /// <summary>Here the way begins.</summary>
    private static readonly Picture s_buoy = Picture.Draw("buoy", 150, 260, static p =>
    {
        p.Fill(Craft.Box(0, 40, 14, 130, 6), Colors.Steel);
        var body = Shape.Draw(static o => o.Move(-66, -60).Curve(-50, 20, -26, 36).Line(26, 36).Curve(50, 20, 66, -60).Curve(40, -96, 0, -96).Curve(-40, -96, -66, -60).Close());
        p.Solid(body, Colors.Red, 11);
        p.Within(body, static p => p.Fill(Craft.Box(0, -22, 160, 28), Color.White));
        p.Solid(Shape.Circle(new(0, 104), 21), Colors.Yellow, 7);
    });
}
