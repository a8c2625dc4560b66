using static Tovana.Contents.Logic.LC607.LC607_Vehicle;

namespace Tovana.Contents.Logic.LC607;

/// <summary>Five rows of vehicles that have something in common, though one has to look closely.</summary>
public class LC607Scene : Lecture
{
    private const float Apart = 335, CardWidth = 330, CardHeight = 250, CardsApart = 420;

    private static readonly Vector2 s_room = new(300, 240);

    private static readonly (string Told, string Fail, string Clear)[] s_words =
    [
        (LC607_SoundKey.told0, LC607_SoundKey.fail0, LC607_SoundKey.clear0),
        (LC607_SoundKey.told1, LC607_SoundKey.fail1, LC607_SoundKey.clear1),
        (LC607_SoundKey.told2, LC607_SoundKey.fail2, LC607_SoundKey.clear2),
        (LC607_SoundKey.told3, LC607_SoundKey.fail3, LC607_SoundKey.clear3),
        (LC607_SoundKey.told4, LC607_SoundKey.fail4, LC607_SoundKey.clear4),
    ];

    protected virtual LC607_Row[] Rows =>
    [
        new(Backdrops.Street, LC607_VehicleType.Car, -440, 180, [Get("pickup truck"), Get("bus", "red"), Get("fire engine")], Get("car", "red"), Get("car", "green")),
        new(Backdrops.BusStop, LC607_VehicleType.Car, -440, 180, [Get("police car"), Get("ambulance"), Get("ambulance", "yellow")], Get("fire engine"), Get("bus", "blue")),
        new(Backdrops.Meadow.In(Season.Spring).WithRoad, LC607_VehicleType.Car, -440, 180, [Get("motor scooter"), Get("bicycle"), Get("motorcycle")], Get("kick scooter"), Get("truck", "green")),
        new(Backdrops.ConstructionSite.WithRoad, LC607_VehicleType.Car, -440, 180, [Get("truck", "orange"), Get("tractor"), Get("pickup truck")], Get("delivery truck"), Get("racing car")),
        new(Backdrops.Sky, LC607_VehicleType.Airplane, 20, -330, [Get("rocket"), Get("flying saucer"), Get("parachute")], Get("helicopter"), Get("airplane")),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F5));
        foreach (var (row, words) in Rows.Zip(s_words))
            scene.Stage<LC607_UIStage>(stage =>
            {
                row.Where.AddTo(stage.Node);
                var places = Arrange.Row(row.Vehicles.Length + 1, Apart);
                stage.vehicles = [.. row.Vehicles.Prepend(row.Missing).Zip(places, (vehicle, at) => vehicle.AddTo(stage.Node, new(at.X, row.Ground), s_room, 20))];
                stage.type = row.Type;
                var middle = new Vector2(places[0].X, row.Ground + (s_room.Y / 2));
                var gap = Gap.Add(stage.Node, middle, s_room, order: 15);
                (stage.blank, stage.places) = (gap.Mark, [gap]);
                if (row.CardsAt > row.Ground)
                {
                    var board = stage.Node.Picture(Things.Board(CardsApart + CardWidth + 70, CardHeight + 70), new(0, row.CardsAt), CardHeight + 70 + (2 * Things.ShadowMargin), order: 5);
                    stage.board = (row.Type == LC607_VehicleType.Ship ? board.OnRopes() : board.OnPosts()).Node;
                }
                stage.choices = [.. new[] { row.Missing, row.Wrong }.Zip(Arrange.Row(2, CardsApart), (vehicle, at) =>
                    stage.Node.Picture(vehicle.ToPicture().OnCard(Colors.Orange, CardWidth, CardHeight), new(at.X, row.CardsAt), CardHeight, order: 40).Node)];
                (stage.choices[0].Name, stage.choices[1].Name) = ("card right", "card wrong");
                stage.answers = [stage.choices[0]];
                stage.useShuffle = true;
                stage.narrations = [LC607_SoundKey.intro1];
                (stage.told, stage.fail, stage.clear) = words;
            });
    }
}
