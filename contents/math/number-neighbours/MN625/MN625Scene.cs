using static Tovana.Contents.Math.MN625.Scripts.MN625_SoundKey;

namespace Tovana.Contents.Math.MN625;

/// <summary>Numbers up to a hundred, each row seen as a whole: wagons of a toy train, a road, strings of light bulbs, and lanterns below the clouds.</summary>
[SoundsOf(typeof(LostRow))]
public sealed class MN625Scene : Lecture
{
    private const int Ten = 10;
    private const float First = -410, Apart = 116, Close = 108;

    public override IEnumerable<int> Numbers => Enumerable.Range(51, 50);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB9D7F0));
        scene.Stage<TrainStage>(static stage =>
        {
            stage.isShownEachTime = true;
            const float RailsY = -290, WagonLength = 100;
            new LostRow(Backdrops.ToyRoom, 51, LostRow.Line(Ten, new(First, RailsY + TrainStage.WagonHeight), WagonLength), [52, 54, 57, 59], Wagons.Get, new(stage_start_nar, stage1_dropSuccess, stage1_dropFail, stage1_train))
            {
                TileHeight = WagonLength * 1.5f,
                Ink = Color.White,
                NumberSize = 0.36f,
            }.AddTo(stage);
            for (var part = 0; part < 2; part++)
                stage.Node.Picture(Wagons.Rails, new(part * Backdrop.Width, RailsY), order: 2);
            stage.engine = stage.Node.Figure(Vehicles.Get("train"), new(First + (Ten * WagonLength) + 145, RailsY), 0.65f, order: 12);
            stage.smoke = stage.engine.Node.Effect(Particles.Smoke, at: new(stage.engine.LocalBounds.Right * 0.62f, stage.engine.LocalBounds.Top));
        });
        scene.Stage<DrivenRowStage>(static stage =>
        {
            stage.isShownEachTime = true;
            new LostRow(Backdrops.ConstructionSite, 61, [.. Line(-120), .. Line(-370)], [63, 66, 70, 72, 75, 78], static _ => s_stone, new(stage_start_nar_2, stage2_dropSuccess, stage2_dropFail, stage2_carPass))
            {
                TileHeight = 116,
                NumberSize = 0.52f,
            }.AddTo(stage);
            foreach (var y in new[] { -120, -370 })
                stage.Node.Picture(s_bed, new(0, y), order: 1);
            stage.runner = stage.Node.Figure(Vehicles.Get("truck"), new(0, -110), 0.7f, order: 30);
            stage.runner.Seat(Cast.Ziri);
        });
        scene.Stage<LightsStage>(static stage =>
        {
            stage.isShownEachTime = true;
            Vector2[] upper = [.. Line(210).Select(Sag)], lower = [.. Line(-90).Select(Sag)];
            new LostRow(Backdrops.AmusementPark.At(Daytime.Night), 81, [.. upper, .. lower], [83, 86, 90, 92, 95, 99], Bulbs.Get, new(stage_start_nar_3, stage3_bulb, stage3_glitch, stage3_blink))
            {
                TileHeight = 128,
                Ink = Color.White,
                NumberSize = 0.46f,
            }.AddTo(stage);
            stage.Node.Picture(Strings(upper, lower), default, Backdrop.Height, order: 1);
        });
        scene.Stage<MobilesStage>(static stage =>
        {
            stage.isShownEachTime = true;
            new LostRow(Backdrops.NightSky, 71, [.. LostRow.Line(Ten, new(First, 20), Close), .. LostRow.Line(Ten, new(First + (Close / 2), -230), Close)], [73, 76, 79, 82, 85, 88], Lantern, new(stage_start_nar_4, stage4_twinkle, stage4_crying, stage4_mobilteTwinkle))
            {
                TileHeight = 120,
                NumberSize = 0.46f,
            }.AddTo(stage);
            stage.AddClouds(y: 290);
            stage.hasRainbow = false;
        });
    }

    private static Vector2[] Line(float y) => LostRow.Line(Ten, new(First, y), Apart);

    /// <summary>Strings hang lowest in the middle.</summary>
    private static Vector2 Sag(Vector2 place) => place - new Vector2(0, 60 - MathF.Pow((place.X - 112) / 70, 2));

    private static Picture Strings(params Vector2[][] strings) => Picture.Draw("strings of lights", Backdrop.Width, Backdrop.Height, p =>
    {
        foreach (var lights in strings)
            Bulbs.Wire(p, [lights[0] + new Vector2(-900, 120), .. lights, lights[^1] + new Vector2(800, 120)], Color.Rgb(0x1B1B3A));
    });

    private static readonly Picture s_stone = Picture.Draw("paving stone", 200, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -7), new(192, 178)), 30), Color.Rgb(0x7E8CA6));
        p.Fill(Shape.Box(Rect.Around(new(0, 5), new(192, 176)), 30), Color.Rgb(0xDCE4F0));
        foreach (var (x, y) in new[] { (-72, 70), (72, 70), (-72, -60), (72, -60) })
            p.Fill(Shape.Circle(new(x, y), 8), Color.Rgb(0xB4C0D4));
    });

    /// <summary>What the stones lie in.</summary>
    private static readonly Picture s_bed = Picture.Draw("bed of a road", Backdrop.Width, 166, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, 166))), Color.Rgb(0xB98E5A));
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, 142))), Color.Rgb(0x9C7547));
    });

    private static Picture Lantern(int number) => Picture.Draw($"lantern {number % 5}", 180, 200, p =>
    {
        var color = new[] { Color.Rgb(0xFFD76B), Color.Rgb(0xFFA98F), Color.Rgb(0xF9A8D0), Color.Rgb(0xA6E3B8), Color.Rgb(0x9FD0FF) }[number % 5];
        p.Shadow(Shape.Ellipse(Rect.Around(default, new(150, 140))), color.WithAlpha(0.7f), 16);
        p.Fill(Shape.Ellipse(Rect.Around(default, new(172, 156))), color.Darker(0.12f));
        p.Fill(Shape.Ellipse(Rect.Around(default, new(128, 156))), color);
        foreach (var y in new[] { -78, 78 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(76, 18)), 8), Color.Rgb(0x8A3B3B));
    });
}
