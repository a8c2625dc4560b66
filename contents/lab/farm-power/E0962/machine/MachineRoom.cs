using Tovana.Contents.Exp.E0962.Scripts;

namespace Tovana.Contents.Exp.E0962;

/// <summary>The barn with the machine: an upper belt through a dryer, a press, and a lower belt that leads back to a box.</summary>
internal static class MachineRoom
{
    public const int RidingOrder = 24, PoopOrder = 50;

    /// <summary>Where fuel lands on the lower belt, seen from its middle.</summary>
    public const float LandingX = 210;

    private const float Floor = -450, PlatformY = -60, PlatformWidth = 1130, PlatformX = -140, UpperWidth = 720, LowerWidth = 580;
    private const int PlatformOrder = 6, UpperOrder = 10, LowerOrder = 12, DryerOrder = 20, PressOrder = 14;

    private static readonly Vector2 s_upper = new(30, PlatformY + 95), s_lower = new(40, Floor + 95);

    /// <summary>Where the first, the second, the third piece of fuel lies in the box: two side by side, the next two on them. All can be counted.</summary>
    public static Vector2 InBox(int index) => new(index % 2 == 0 ? -44 : 44, 17 + (index / 2 * 53));

    public static void Fill(E0962_Stage02 stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Backdrops.InsideTheBarn.In(Season.Winter).AddTo(node);
        var height = PlatformY - Floor;
        node.Picture(MachinePictures.Platform(PlatformWidth, height), new(PlatformX, PlatformY - (height / 2)), order: PlatformOrder);
        node.Figure(Cast.Dodu, new(-620, PlatformY), order: 9, height: 300);
        node.Figure(Cast.Bimo, new(-600, Floor), order: 30, height: 290);
        (stage.conveyor1, stage.conveyor2) = (node.Belt(s_upper, UpperWidth, Colors.Blue, UpperOrder), node.Belt(s_lower, LowerWidth, Colors.Orange, LowerOrder));
        stage.dryer = E0962_Stage02_Dryer.Add(node, s_upper + new Vector2(60, Belt.Top - 10), DryerOrder);
        stage.spinner = E0962_Stage02_Spinner.Add(node, new(560, Floor), PressOrder);
        stage.spawnPosition = new(-440, PlatformY);
        var start = new Node("start of the belt", node) { LocalPosition = new(s_upper + new Vector2(-240, Belt.Top), 0) };
        start.Area(new(260, 260), new(0, 60));
        stage.poopDragArea = start.Add<DropPlace>(static place => place.Spot = null);
        stage.poopDragArea.BelongsTo(stage.conveyor1.Node);
        stage.box = node.Container(Vessels.Box(Colors.Wood) with { Lid = null }, new(-390, Floor + 88), 210, order: 40);
        // Whoever brings a lump to where the fuel comes out hears what is first.
        var end = new Node("end of the machine", node) { LocalPosition = new(s_lower + new Vector2(0, Belt.Top), 0) };
        end.Area(new(LowerWidth, 140));
        var later = end.Add<DropPlace>(static place => place.Takes = static _ => false);
        later.BelongsTo(stage.conveyor2.Node, stage.spinner.Node, stage.box.Node);
        later.Received += static _ => SoundLoader.PlayFromKey(E0962_SoundKey.StillWet);
        stage.confirmButton = FilmButton.Add(node, Things.Button(Symbol.Check, Colors.Green, 170), new(-40, -190), 170, E0962_SoundKey.c0262_01_waterpop, order: 70);
        (stage.stepParticle, stage.completeParticle) = (node.Effect(Particles.Puff, order: 60), node.Effect(Particles.Clear));
        stage.stepParticle.Node.LocalScale = new(0.4f, 0.4f, 1);
    }
}
