namespace Tovana.Lobby.HomeMain.Views;

/// <summary>All pictures that the child made, the latest first. The child's page and the list of pictures share it.</summary>
public sealed class CourseWorkInfoNTexture2DPairList
{
    private List<CourseWorkInfoNTexture2DPair> _pairs = [];
    private Task<List<CourseWorkInfoNTexture2DPair>>? _loading;

    public IReadOnlyList<CourseWorkInfoNTexture2DPair> Texture2DPairList => _pairs;

    /// <summary>Fetches them, once. Without a connection there are none, and the next visit asks again.</summary>
    public async Task LoadAllTextures()
    {
        var loading = _loading ??= Load();
        try
        {
            var pairs = await loading;
            // Another child may play by now.
            if (_loading == loading)
                _pairs = pairs;
        }
        catch (APIException error)
        {
            FWDebug.LogWarning($"[CourseWork] {error.Message}");
            if (_loading == loading)
                _loading = null;
        }
    }

    public void UnloadAllTextures()
    {
        _loading = null;
        _pairs = [];
    }

    public void DeleteItem(CourseWorkInfoNTexture2DPair pair) => _pairs.Remove(pair);

    private static async Task<List<CourseWorkInfoNTexture2DPair>> Load()
    {
        var works = APIUtils.DeserializeAPIData<List<CourseWorkInfo>>(await APIManager.Instance.GetCourseWorkTask()) ?? [];
        return works.ConvertAll(static work => new CourseWorkInfoNTexture2DPair(work));
    }
}
