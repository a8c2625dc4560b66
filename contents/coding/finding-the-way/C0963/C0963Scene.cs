namespace Tovana.Contents.Coding.C0963;

/// <summary>A car show: the child lays roads on which new cars drive to the turntable.</summary>
public sealed class C0963Scene : PathScene
{
    private static readonly Picture s_turntable = Picture.Draw("turntable", 150, 150, static p =>
    {
        p.Solid(Shape.Circle(70), Color.Rgb(0xF4F6FA), 8);
        for (var i = 0; i < 12; i++)
            p.At(Craft.Turned(0, 0, i * 30), static p => p.Fill(Shape.Circle(new(0, 59), 5), Color.Rgb(0xFFC93C)));
        p.Fill(Shape.Circle(48), Color.Rgb(0xC9D8E6));
        p.Fill(Shape.Star(5, 36, 17), Color.White);
    });

    private static readonly Round[] s_rounds =
    [
        new(VehiclesFromAbove.Car(Colors.Red), new("↑→→"), C0963_SoundKey.NarLectureIntroduce1St, C0963_SoundKey.GuideStage1Clear),
        new(VehiclesFromAbove.Car(Colors.Yellow, CarRoof.TaxiSign), new("→→↓→"), C0963_SoundKey.Taxi, C0963_SoundKey.GuideStage2Clear),
        new(VehiclesFromAbove.Car(Colors.Blue, CarRoof.Siren), new("↓→→→↑", Sides.Up | Sides.Down), C0963_SoundKey.Police, C0963_SoundKey.GuideStage3Clear),
        new(VehiclesFromAbove.Car(Colors.Green, CarRoof.Stripes), new("→↓↓→→↑", Sides.Right | Sides.Down), C0963_SoundKey.Racer, C0963_SoundKey.GuideStage4Clear),
        new(VehiclesFromAbove.Car(Colors.Purple, CarRoof.Open), new("→→→↓↓←", Sides.Up | Sides.Right, Sides.Right | Sides.Down), C0963_SoundKey.Open, C0963_SoundKey.GuideStage5Clear),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x35506B));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C0963PlayStage>(stage =>
            {
                stage.Hall(Grounds.Showroom, Color.Rgb(0x9FC3DB));
                stage.Road(round.Way, Paving.Asphalt);
                stage.Goal(s_turntable, 140);
                stage.goal.isFlat = true;
                stage.Pawn<C0963PawnController>(round.Car, 80);
                ((C0963PawnController)stage.pawn).turntable = stage.goal.Node;
                stage.Guide(Cast.Vezez);
                stage.guide!.animClear = i == 2 ? "dance" : "clap";
                (stage.welcome, stage.task, stage.clear) = (C0963_SoundKey.Welcome, round.Task, round.Clear);
                (stage.lightOff, stage.lightOn) = (C0963_SoundKey.LightOff, C0963_SoundKey.SpotlightsOn);
                stage.cheers = [C0963_SoundKey.LectureOutroCheer, C0963_SoundKey.StageOutroCamera];
            });
        scene.Stage<C0963LectureOutro>(static stage =>
        {
            var place = Backdrops.RaceTrack.At(Daytime.Evening);
            place.AddTo(stage.Node);
            var road = place.Where(Place.Road).Bottom;
            stage.cars = [.. new[] { "car", "taxi", "police car", "racer", "open car" }.Select((name, i) =>
                // On both lanes.
                stage.Node.Figure(Vehicles.Get(name), new(-1200 - (i * 215), road + (i % 2 == 0 ? -65 : 45)), 0.75f, order: i % 2 == 0 ? 6 : 5))];
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-620, road - 130), 1.1f, order: 20);
        });
    }

    private sealed record Round(Picture Car, Way Way, string Task, string Clear);
}
