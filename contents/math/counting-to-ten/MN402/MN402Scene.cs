namespace Tovana.Contents.Math.MN402;

/// <summary>A picture book of six pages, with one or two friends on each.</summary>
public sealed class MN402Scene : Lecture
{
    private const float Apart = 620, CharacterSize = 1.2f;

    private static readonly Vector2 s_stampPlace = new(-640, 120);

    private static readonly (Backdrop Page, float Height, SkeletonData[] Who)[] s_pages =
    [
        (Backdrops.ToyRoom, 0, [Guests.Get("robot")]),
        (Backdrops.Sea, 250, [Vehicles.Get("airplane")]),
        (Backdrops.Meadow, 0, [Monster("Grummel", 0xB48BE8, Ears.Spikes), Monster("Brummel", 0x7CCFC4, Ears.Antenna)]),
        (Backdrops.Street, -60, [Vehicles.Get("car"), Vehicles.Get("taxi")]),
        (Backdrops.Kitchen, 0, [Cast.Vovev]),
        (Backdrops.SnowField, 0, [Cast.Dodu, Cast.Rudov]),
    ];

    public override Picture Thumbnail { get; } = Picture.Draw("MN402", 600, 400, static p =>
    {
        p.Fill(Shape.Box(new(-300, -200, 600, 400)), Color.Rgb(0xFFF6E3));
        p.Draw(Pictures.Get("robot"), new(-250, -150, 300, 300));
        p.Draw(BookPage.Print(1), new(60, -100, 200, 200));
    });

    protected override void Build()
    {
        SceneBasics.Add();
        var book = new Node(Code, active: false);
        SceneBasics.AddLoader(book, Code);
        var lecture = book.Add<MN402>();
        lecture.container = new Node("Targets", book);
        lecture.stampAni = book.Figure(BookPage.Stamp, s_stampPlace - new Vector2(0, 100), order: 70);
        lecture.stampAni.SortingLayer = SortingLayers.Foreground;
        lecture.stageClearSound = Scripts.MN402_SoundKey.mn401_02_stageclear;
        foreach (var (place, height, who) in s_pages)
        {
            var page = new Node($"Page{lecture.stages.Count + 1}", book);
            place.AddTo(page);
            page.Picture(BookPage.Paper, Vector2.Zero, BookPage.Paper.Size.Y, order: 50).SortingLayer = SortingLayers.Foreground;
            lecture.stages.Add(page);
            var print = page.Picture(BookPage.Print(who.Length), s_stampPlace, 260, order: 60);
            print.SortingLayer = SortingLayers.Foreground;
            lecture.numberAnis.Add(print.Node);
            lecture.stgCharAnis.Add([.. place.Row(Place.Middle, 1).SelectMany(middle => who.Select((one, i) =>
                page.Figure(one, middle + new Vector2((i - ((who.Length - 1) / 2f)) * Apart, height), CharacterSize, order: 10)))]);
        }
        book.IsSwitchedOn = true;
    }

    private static SkeletonData Monster(string name, uint color, Ears ears) => Cast.Of(new Look(name, Color.Rgb(color)) { Ears = ears, Size = 1.1f });
}
