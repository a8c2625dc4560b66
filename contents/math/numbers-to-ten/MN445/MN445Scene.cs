namespace Tovana.Contents.Math.MN445;

/// <summary>A film about ten, and a car park with seven cars, to which three more come.</summary>
public sealed class MN445Scene : Lecture
{
    private const string Film = "MN445_ten";
    private const int Places = 10;
    private const float CarSize = 0.52f;

    private static readonly string[] s_paints = ["red", "blue", "green", "orange", "purple", "pink", "yellow", "red", "blue", "orange"];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = TenFriends.Count };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN445_ShareData, StageBase>(Code);
        var park = scene.Share.park = new Node("park", scene.Share.Node);
        Backdrops.CarPark.AddTo(park);
        scene.Share.places = [.. Arrange.Rows(Places, 2, new(262, 170)).Select(static at => at + new Vector2(0, -125))];
        park.Picture(s_deck, new(0, -78), 440, order: 3);
        foreach (var place in scene.Share.places)
            park.Picture(s_place, place + new Vector2(0, 48), 132, order: 4);
        scene.Share.cars = [.. scene.Share.places.Select((place, i) => Car(park, s_paints[i], place, i))];
        var card = Things.Card("", Color.White, 230, 230);
        scene.Share.number = park.Picture(card, new(0, 258), order: 60).Node.Words("7", new(0, 4), 170, Color.Rgb(0xE8503A), order: 61);
        scene.Stage<VideoStage>(static film => (film.videoInfo, film.hasStar) = (new(Film), false));
        for (var answer = 8; answer <= Places; answer++)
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

    /// <summary>The building with two floors in which they stand.</summary>
    private static readonly Picture s_deck = Picture.Draw("parking deck", 1460, 440, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(1460, 430)), 30), Color.Rgb(0xB9BECD));
        p.Fill(Shape.Box(Rect.Around(new(0, 196), new(1460, 40)), 18), Color.Rgb(0xF08A3C));
        foreach (var y in new[] { -14, -190 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(1460, 20))), Color.Rgb(0x8A90A4));
    });

    private static readonly Picture s_place = Picture.Draw("parking place", 250, 140, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(246, 136)), 14), Color.Rgb(0x6F7488));
        p.Stroke(Shape.Box(Rect.Around(default, new(232, 122)), 10), Color.White.WithAlpha(0.8f), 7);
    });
}
