namespace Tovana.Contents.Exp.E0963;

/// <summary>Boiler, turbine and generator side by side, and what flows from one to the next.</summary>
internal static class PowerPlant
{
    private const float Ground = -390, LampsY = 330, CordLength = 90;
    private const int Pipes = 4, Machines = 10, Inside = 14, Light = 30;

    private static readonly Vector2 s_boiler = new(-545, -185), s_turbine = new(-140, -150), s_generator = new(415, -230), s_lever = new(185, -300), s_shelf = new(215, -30);

    public static void Draw(E0963_Stage15 stage)
    {
        stage.records = 4;
        var node = stage.Node;
        node.Picture(GasWorks.Hall(Color.Rgb(0xF4E3C4), Ground, new(-860, 120), new(560, 120)), default, order: -1);
        node.Add<NextMark>();
        EarlyMusic.Add(node, E0963_SoundKey.BGM001, fadeSeconds: 2);
        stage.tube1 = PipeFlow.Add(node, Color.Rgb(0xA9C23F), Pipes, new(-780, -285), new(s_boiler.X - 130, -285));
        stage.turbineTube = PipeFlow.Add(node, Color.Rgb(0x9DB4C6), Pipes, s_boiler + new Vector2(0, 205), new(s_boiler.X, 150), new(s_turbine.X, 150), s_turbine + new Vector2(0, 210));

        stage.boiler = BlinkingPart.Add(node, PlantPictures.Boiler, s_boiler, Machines);
        stage.gas = node.Picture(PlantPictures.Gas, s_boiler - new Vector2(0, 100), order: Inside).Node;
        stage.fire = node.Picture(PlantPictures.Fire, s_boiler - new Vector2(0, 106), order: Inside).Node;
        stage.boiling = node.Effect(Particles.Bubbles with { Area = new(150, 0), Size = (14, 34), Life = (0.5f, 0.8f), Speed = (60, 110), Rate = 14 }, at: s_boiler + new Vector2(0, 30), order: Inside);
        node.Picture(Things.Shelf(230), s_shelf, order: Machines);
        stage.turbine = E0963_Stage15_Turbine.Add(node, s_turbine, s_shelf + new Vector2(0, 112) - s_turbine, s_generator.X - 130 - s_turbine.X, Machines);
        stage.lever = BlinkingPart.Add(node, Things.Lever(), s_lever, Machines + 3);
        stage.pulledLever = node.Picture(Things.Lever(isOn: true), s_lever, order: Machines + 3).Node;

        node.Picture(PlantPictures.Generator, s_generator, order: Machines);
        stage.battery = [.. Enumerable.Range(0, 4).Select(i => node.Picture(PlantPictures.Cell, s_generator + new Vector2(10 + ((i - 1.5f) * 50), 10), order: Inside).Node)];
        Vector2[] lamps = [.. Arrange.Row(7, 170).Select(static at => new Vector2(at.X, LampsY - (MathF.Abs(at.X) % 340 > 100 ? 20 : 0)))];
        var (dark, lit) = (PlantPictures.Lamp(false), PlantPictures.Lamp(true));
        foreach (var at in lamps)
        {
            node.Picture(PlantPictures.Cord(CordLength), at + new Vector2(0, 40 + (CordLength / 2)), order: Light - 1);
            node.Picture(dark, at, order: Light);
        }
        stage.lamps = [.. lamps.Select(at => node.Picture(lit, at, order: Light + 1).Node)];
        stage.dodu = node.Figure(Cast.Dodu, new(636, Ground - 50), order: Machines + 4, height: 250);
        stage.particle = node.Effect(Particles.Clear);
        stage.machine = node.Add<Noise>();
    }
}
