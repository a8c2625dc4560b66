/*
 * Takes a code from the text field, lists the assets found under it and tries the calls of the
 * asset and video managers. ListAll fills the list, and choosing a thing runs Load: a sound is
 * played and released afterwards, while a picture or an atlas goes to Show, which lays it out and
 * notes it in _held. GiveBack releases what is held, from its button or when the stage is
 * destroyed. The calls on the right go through Try, which shows their answer or their error.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT411Stage : ToolStage
{
    private const string First = "MN401";
    private const float PictureSize = 180;
    private const int InRow = 5;

    /// <summary>
    /// An entry stands for one load that still owes a release; what is loaded twice is here twice.
    /// </summary>
    private readonly List<(string Address, object Asset)> _held = [];
    /// <summary>
    /// What "find updates" found last, kept for "take these updates"; empty until then.
    /// </summary>
    private IReadOnlyList<string> _updates = [];
    private bool _isBusy;

    private TextField Field { get; set; } = null!;

    /// <summary>Holds the pictures that were chosen.</summary>
    private UiRect Shown { get; set; } = null!;

    private static AssetReferenceLoadManager Assets => AssetReferenceLoadManager.Instance;
    private static VideoDownLoadManager Videos => VideoDownLoadManager.Instance;

    /// <summary>
    /// Read from the field at each use and put in capitals, so "mn401" works as well. Calls that
    /// want the name of a video take the field's text as it was typed.
    /// </summary>
    private string Code => Field.Text.ToUpperInvariant();

    /// <summary>What can be asked of those who load, and how each answer reads.</summary>
    private (string Name, Func<Task<object>> Ask)[] Calls =>
    [
        ("make the catalogue ready", async () => (await Assets.InitializeAsync()).Locations.Count),
        ("find updates", async () => (_updates = await Assets.CheckForCatalogUpdatesAsync()).Count),
        ("take these updates", async () => (await Assets.UpdateCatalogs(_updates)).Count),
        ("find and take updates", async () => (await Assets.CheckCatalogAndUpdate()).Count),
        ("bytes to fetch", async () => await Assets.CheckDownloadFileSizeWithLoadResourceLocations(Code)),
        ("fetch", async () => (await Assets.DownloadDependenciesAsyncWithLoadResourceLocations(Code, share => Text = $"{share:P0}")).Count),
        ("drop", async () => await Assets.ClearDependencyCacheAsync([Code])),
        ("drop if complete", async () => await Assets.FileCheckClearDependencyCacheAsync(Code)),
        ("drop everything", async () => await Assets.CachingClearCache()),
        ("videos of the server", async () => string.Join(", ", (await Videos.GetServerVideoList()).Keys)),
        ("videos on this computer", () => Task.FromResult<object>(string.Join(", ", Videos.LocalVideoList.Keys))),
        ("write the list of videos to offer", WriteVideoList),
        ("fetch its videos", async () => (await Videos.DownloadVideoWithLabel(Code)).Length),
        ("remove its videos", async () => (await Videos.RemoveVideoWithLabel(Code)).Length),
        ("fetch the video of this name", async () => await Videos.DownloadVideo(Field.Text)),
        ("remove the video of this name", async () => await Videos.RemoveVideo(Field.Text)),
    ];

    protected override async Task Run()
    {
        // Has to exist before ListAll, which reads Code from it.
        Field = Canvas.TextField(Palette.Violet, First).Place(Corner.Middle);
        Shown = Canvas.Box("Shown").Fill();
        Button("list what it loads", () => ListAll().Forget());
        Button("give the pictures back", () =>
        {
            // The addresses are written down before GiveBack empties the list.
            Text = _held.Count == 0 ? "No picture is held." : $"Given back: {string.Join(", ", _held.Select(static one => one.Address))}";
            // The images go before their assets are released, so that none is left showing a
            // released picture.
            Shown.Node.DestroyChildrenNow();
            GiveBack();
        });
        List(Calls.Select(call => (call.Name, (Action)(() => Try(call.Name, call.Ask).Forget()))), isRight: true);
        await ListAll();
    }

    protected override void OnDestroy()
    {
        // Pictures still on show are released with the stage.
        GiveBack();
        base.OnDestroy();
    }

    /// <summary>Whoever offers videos puts them into this folder, and then all of it onto the server.</summary>
    private async Task<object> WriteVideoList()
    {
        var folder = $"ServerData/{VideoDownLoadManager.DownloadFolder}";
        var list = await Videos.LocalVideoCheck(Game.Files.PathOf(folder));
        var file = $"{folder}/{Videos.DownloadVideoListName}";
        Game.Files.Write(file, Json.Write(list));
        // The answer that Try shows: how many videos are in the list, and where it was written.
        return $"{list.Count} in {Game.Files.PathOf(file)}";
    }

    private async Task ListAll()
    {
        var found = await Assets.LoadResourceLocations(Code);
        Text = $"{Code} loads {found.Count} things. A sound can be heard, and a picture seen.";
        // Nothing is loaded yet; that waits until a thing is chosen.
        List(found.Select(thing => ($"{thing.Type.Name}  {thing.Address}", (Action)(() => Load(thing).Forget()))));
    }

    private async Task Load(AssetLocation thing)
    {
        Text = $"{thing.Address}: {string.Join(", ", thing.Labels)}";
        // The type is tested first, so a thing is loaded only as what it is. A sound is released
        // by the callback and never enters _held. If loading gives null, or the type is another
        // one, only the labels are shown.
        if (thing.Type == typeof(SoundClip) && await Assets.LoadAssetAsync<SoundClip>(thing.Address) is { } sound)
            SoundManager.Instance.PlaySfx(sound, callback: () => Assets.Release(sound));
        else if (thing.Type == typeof(Sprite) && await Assets.LoadAssetAsync<Sprite>(thing.Address) is { } picture)
            Show(thing.Address, picture, [picture]);
        else if (thing.Type == typeof(SpriteAtlas) && await Assets.LoadAssetAsync<SpriteAtlas>(thing.Address) is { } atlas)
            Show(thing.Address, atlas, atlas.Sprites);
    }

    private void Show(string address, object asset, IEnumerable<Sprite> pictures)
    {
        // Keeps the asset and not its pictures: an atlas may show many sprites, but is released
        // once.
        _held.Add((address, asset));
        foreach (var picture in pictures)
        {
            // The number of images already there is the next index. With 7 there, 7 / 5 gives row
            // 1 and column 2, which is x = 0 and y = -360; after the pictures are given back it
            // starts at 0 again.
            var (row, column) = Math.DivRem(Shown.Node.Children.Count, InRow);
            // A picture fills 0.9 of its cell, 162 of 180, which leaves a gap between neighbours.
            Shown.Image(picture).Place(Corner.Middle, new((column - (InRow / 2)) * PictureSize, -(row + 1) * PictureSize), new(PictureSize * 0.9f)).KeepsShape = true;
        }
    }

    private void GiveBack()
    {
        foreach (var (_, asset) in _held)
            Assets.Release(asset);
        // Without this, the next GiveBack would release the same assets again.
        _held.Clear();
    }

    /// <summary>A call that fails says why, and the next one can be tried. Meanwhile no other one is.</summary>
    private async Task Try(string name, Func<Task<object>> ask)
    {
        // A press while another call runs is dropped, not queued.
        if (_isBusy)
            return;
        _isBusy = true;
        Text = $"{name} ...";
        try
        {
            // A call may write its progress into Text while it runs, as "fetch" does; the answer
            // then replaces it.
            Text = $"{name}: {await ask()}";
        }
        catch (Exception error)
        {
            Text = $"{name}: {error.Message}";
        }
        // Reached after a failure too, because the catch ends the error here.
        _isBusy = false;
    }
}
