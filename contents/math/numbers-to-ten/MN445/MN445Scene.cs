namespace Tovana.Contents.Math.MN445;

/// <summary>A film about ten, and a car park with seven cars, to which three more come.</summary>
public sealed class MN445Scene : Lecture
{
    private const string Film = "MN445_ten";
    private const float CarSize = 0.52f, CarBelowPlace = 48;

    private static readonly Vector2 s_deck = new(0, -78);

    private static readonly string[] s_paints = ["red", "blue", "green", "orange", "purple", "pink", "yellow", "red", "blue", "orange"];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = TenFriends.Count };

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, MN445_ShareData, StageBase>(Code);
        var park = scene.Share.park = new Node("park", scene.Share.Node);
        Backdrops.CarPark.AddTo(park);
        park.Picture(ParkingDeck.Building, s_deck, ParkingDeck.Height, order: 3);
        foreach (var place in ParkingDeck.Middles)
            park.Picture(ParkingDeck.Place, s_deck + place, ParkingDeck.PlaceHeight, order: 4);
        scene.Share.places = [.. ParkingDeck.Middles.Select(static place => s_deck + place - new Vector2(0, CarBelowPlace))];
        scene.Share.cars = [.. scene.Share.places.Select((place, i) => Car(park, s_paints[i], place, i))];
        var card = Things.Card("", Color.White, 230, 230);
        scene.Share.number = park.Picture(card, new(0, 258), order: 60).Node.Words("7", new(0, 4), 170, Color.Rgb(0xE8503A), order: 61);
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        for (var answer = 8; answer <= ParkingDeck.Places; answer++)
            scene.Stage<MN445_Stage>(stage => stage.answer = answer);
    }

    private static SkeletonRenderer Car(Node park, string paint, Vector2 place, int i)
    {
        var car = park.Figure(Vehicles.Get("car"), place, CarSize, order: 10 + i);
        car.Skeleton.SetSkin(paint);
        car.Node.Name = $"car {i + 1}";
        car.Node.IsSwitchedOn = i < 7;
        return car;
    }
}
