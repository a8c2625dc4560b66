namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>Whoever is asked whether to stop here misses nothing of the film.</summary>
public static class FilmPauses
{
    /// <summary>Lets a film stand still while the game is paused, and go on afterwards, unless the child leaves.</summary>
    /// <param name="film">Its player, if this screen shows one at that moment.</param>
    public static void PauseWithGame(this Component screen, Func<VideoPlayer?> film)
    {
        var isHeld = false;
        GameMainManager.Instance.IsPause.Skip(1).Subscribe(isPause =>
        {
            if (isPause)
            {
                isHeld = film() is { IsPlaying: true };
                film()?.Stop();
            }
            else if (isHeld && !GameMainManager.Instance.IsCloseButtonClick)
            {
                film()?.Play();
            }
        }).AddTo(screen);
    }
}
