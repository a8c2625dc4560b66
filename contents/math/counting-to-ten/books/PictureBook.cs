namespace Tovana.Contents.Math.Books;

/// <summary>Binds the pages of a picture book.</summary>
internal static class PictureBook
{
    private static readonly Vector2 s_stampPlace = new(-640, 120);

    /// <summary>A book whose pages say where each figure stands, and how large it is.</summary>
    public static void Bind<T>(string code, string stageClearSound, IEnumerable<(Backdrop Place, (SkeletonData Figure, Vector2 At, float Size)[] Who)> pages) where T : PictureBookEntry, new()
    {
        SceneBasics.Add();
        var book = new Node(code, active: false);
        SceneBasics.AddLoader(book, code);
        var lecture = book.Add<T>();
        lecture.container = new Node("Targets", book);
        lecture.stampAni = book.Figure(Stamps.Stamp, s_stampPlace - new Vector2(0, 100), order: 70);
        lecture.stampAni.SortingLayer = SortingLayers.Foreground;
        lecture.stageClearSound = stageClearSound;
        foreach (var (place, who) in pages)
        {
            var page = new Node($"Page{lecture.stages.Count + 1}", book);
            place.AddTo(page);
            page.Picture(BookPage.Paper, Vector2.Zero, order: 50).SortingLayer = SortingLayers.Foreground;
            lecture.stages.Add(page);
            var print = page.Picture(Stamps.Print(who.Length), s_stampPlace, 260, order: 60);
            print.SortingLayer = SortingLayers.Foreground;
            lecture.numberAnis.Add(print.Node);
            lecture.stgCharAnis.Add([.. who.Select((one, i) => page.Figure(one.Figure, one.At, one.Size, order: 10 + i))]);
        }
        book.IsSwitchedOn = true;
    }
}
