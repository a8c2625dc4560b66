namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>Whoever is asked whether to stop here misses nothing of the film.</summary>
public static class FilmPauses
{
    /// <summary>Lets a film stand still while the game is paused, and go on afterwards, unless the child leaves.</summary>
    /// <param name="film">Its player, if this screen shows one at that moment.</param>
    public static void PauseWithGame(this Component screen, Func<VideoPlayer?> film)
    {
        var (pause, isHeld) = (GameMainManager.Instance.IsPause, false);
        pause.Skip(1).Subscribe(isPause =>
        {
            if (isPause)
                Hold();
            else if (isHeld)
            {
                isHeld = false;
                if (!GameMainManager.Instance.IsCloseButtonClick)
                    film()?.Play();
            }
        }).AddTo(screen);
        // It may also have been about to begin.
        Observable.EveryUpdate().Where(_ => pause.CurrentValue).Subscribe(_ => Hold()).AddTo(screen);

        void Hold()
        {
            if (film() is not { IsPlaying: true } playing)
                return;
            isHeld = true;
            playing.Stop();
        }
    }
}
