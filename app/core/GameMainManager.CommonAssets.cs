using Tovana.Common.Script.Manager.Sound;

namespace Tovana.Common.Script.Manager;

/// <content>Fetches what every scene needs.</content>
public sealed partial class GameMainManager
{
    /// <summary>What the sounds take of the progress, and what is left for the caller's own last step.</summary>
    private const int SoundShare = 10, CallersShare = 10;

    private static readonly string[] s_commonLabels = ["Common", "Home", "Locale"];
    private static readonly string[] s_commonSounds = [CommonSoundType.MN607_13_TOUCH, CommonSoundType.MN509_02_OBJECTDROP, CommonSoundType.MN607_08_POP];

    /// <summary>
    /// Fetches the content and the sounds that all scenes share. When that can't be, the callback is told why and the rest is left out;
    /// without a callback this fails.
    /// </summary>
    public async Task DefaultCommonAsset(Action<float>? progressAction, Action<string>? errorAction, float minProgress, float maxProgress)
    {
        var range = maxProgress - minProgress - SoundShare - CallersShare;
        var itemProgressMax = (int)MathF.Round(range * 0.5f / s_commonLabels.Length);
        if (await FindObstacle() is { } obstacle)
        {
            (errorAction ?? throw new ResourceException(obstacle))($"{obstacle}");
            return;
        }
        for (var i = 0; i < s_commonLabels.Length; i++)
            await LoadDefaultCommonAsset(s_commonLabels[i], i, itemProgressMax, part => progressAction?.Invoke(minProgress + part), errorAction);
        await CommonLoadAudioClip(part => progressAction?.Invoke(minProgress + range + (int)(SoundShare * part)));
    }

    /// <summary>Why the common content can't be fetched now; null when it can, or when all of it is there.</summary>
    private async Task<ManagerExceptionType?> FindObstacle()
    {
        var total = 0L;
        foreach (var label in s_commonLabels)
        {
            if (await GetDownLoadSize(label) is not { } size)
                return ManagerExceptionType.CommonLoadFail;
            total += size;
            await Wait.EndOfNextFrame();
        }
        if (total > 0 && Data.IsNetworkLoadable() == NetworkLoadableType.Disabled)
            return ManagerExceptionType.NetworkDisabled;
        return await DownloadRoom.Has(total) ? null : ManagerExceptionType.DiskSpaceFail;
    }

    /// <summary>Null when it can't be found out.</summary>
    private async Task<long?> GetDownLoadSize(string addressableLabel)
    {
        try
        {
            return await AssetReferenceLoadManager.Instance.CheckDownloadFileSizeWithCheckCatalogAndUpdate(addressableLabel);
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, "GetDownLoadSize -> File Size Error");
            return null;
        }
    }

    /// <summary>A label fills one share of the progress while it is fetched, and a second one at its end.</summary>
    private static async Task LoadDefaultCommonAsset(
        string loadSceneLabelName, int index, int progressMax, Action<float> progressAction, Action<string>? errorAction)
    {
        var currentIndex = 2 * index;
        try
        {
            await AssetReferenceLoadManager.Instance.DownLoadSceneData(
                loadSceneLabelName,
                part => progressAction((int)((progressMax * part) + (progressMax * currentIndex))),
                null,
                errorAction is null ? null : () => errorAction("[GameMainManager] LoadDefaultCommonAsset"));
        }
        catch (Exception error)
        {
            FWDebug.LogError($"LoadDefaultCommonAsset -> Exception :::: {error}");
            throw new ResourceException(ManagerExceptionType.SceneLoadFail);
        }
        progressAction(progressMax * (currentIndex + 2));
    }

    private static Task CommonLoadAudioClip(Action<float> progressAction)
    {
        var loaded = 0;
        return Task.WhenAll(s_commonSounds.Select(async key =>
        {
            await SoundManager.Instance.CommonLoadAudioClip(key, SoundType.Sfx);
            progressAction((float)++loaded / s_commonSounds.Length);
        }));
    }
}
