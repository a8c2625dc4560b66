using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Contents.Math.FlatShapes;

/// <summary>Somebody has set off, and is seen once more elsewhere.</summary>
internal static class SceneChanges
{
    private const float FadeSeconds = 1, HiddenSeconds = 0.4f;

    /// <summary>Changes the picture while nothing is seen of it; ends when all is seen again.</summary>
    public static async Task Change(this CanvasFader cover, Action change, CancellationToken token)
    {
        await cover.FadeIn(FadeSeconds).Finished(token);
        change();
        await Wait.Seconds(HiddenSeconds, token);
        await cover.FadeOut(FadeSeconds).Finished(token);
    }
}
