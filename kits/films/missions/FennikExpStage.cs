namespace Tovana.Modules.Common.Fennik;

/// <summary>A stage of a mission: it shows films, and the child plays between them, or while they run.</summary>
public partial class FennikExpStage : CustomShareDataStage<FennikExpShareData>
{
    /// <summary>All but the films and what lies before them, where a lot moves there: while a film hides it everybody rests, since that would cost more than the film.</summary>
    public Node? behindFilms;

    protected FennikExpShareData expShare => customShareData;

    /// <summary>In a mission the child tries things out.</summary>
    protected override bool KeepsMistakes => false;

    /// <summary>The film with which it begins. One sees its first picture already while a cover opens, and not the place of the game that comes after it.</summary>
    protected virtual Func<Storyboard>? FirstFilm => null;

    public override async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        if (FirstFilm is { } film)
            await expShare.videoPool.GetPoolInVideo(FennikExpShareData.NameOf(ResourceCode, film), Lifetime.Token);
        await base.Load(resourceCode, onProgressChange);
    }

    public override void ActivateStage()
    {
        base.ActivateStage();
        if (FirstFilm is { } film)
            expShare.ScreenOf(0).ShowFirstPicture(FennikExpShareData.NameOf(ResourceCode, film), Lifetime.Token).Forget();
    }

    /// <summary>Shows a film on the whole screen, and ends with it. One that loops goes on behind what follows.</summary>
    /// <param name="film">The method that writes its story.</param>
    /// <param name="isPlayBgm">Whether the music goes on under it.</param>
    /// <param name="events">What happens at moments that the storyboard names. Whoever skips the film skips them, too.</param>
    protected Task PlayVideo_1(Func<Storyboard> film, bool isLoop = false, bool isPlayBgm = false, params IEnumerable<VideoPlayingEventGrop> events) =>
        PlayVideo(0, film, isLoop, isPlayBgm, events);

    /// <summary>The same on the second screen.</summary>
    protected Task PlayVideo_2(Func<Storyboard> film, bool isLoop = false, bool isPlayBgm = false, params IEnumerable<VideoPlayingEventGrop> events) =>
        PlayVideo(1, film, isLoop, isPlayBgm, events);

    /// <summary>The same on the third screen.</summary>
    protected Task PlayVideo_3(Func<Storyboard> film, bool isLoop = false, bool isPlayBgm = false, params IEnumerable<VideoPlayingEventGrop> events) =>
        PlayVideo(2, film, isLoop, isPlayBgm, events);

    /// <summary>Shows a film that is a video call: where its story says <see cref="VideoCall.SeeYourself"/>, the child sees itself.</summary>
    /// <param name="isPlayBgm">Whether the music goes on under it until then.</param>
    protected async Task PlayCall(Func<Storyboard> film, bool isPlayBgm = false)
    {
        await PlayVideo_1(film, isPlayBgm: isPlayBgm, events: [new(VideoCall.Opens, Open), new(VideoCall.Closes, () => expShare.ActiveCam(false), MayLack: true)]);
        expShare.ActiveCam(false);
        void Open()
        {
            if (isPlayBgm)
                SoundLoader.StopBGM();
            expShare.ActiveCam(true);
        }
    }

    /// <summary>Asks for the press of a button: a high five, a lid to lift. One sees what comes of it before the story goes on.</summary>
    /// <param name="request">The key of the line that asks.</param>
    /// <param name="effect">Is seen as soon as it is pressed.</param>
    /// <param name="goesOnAtOnce">Whether the story goes on while that is still seen.</param>
    protected async Task WaitForPress(string request, FilmButton button, ParticleSystem effect, float seconds = 1, bool goesOnAtOnce = false)
    {
        await button.Press(request, Visit);
        effect.PlayOnce(seconds: seconds);
        if (!goesOnAtOnce)
            await Pause(seconds);
    }

    /// <summary>For a last film: at <see cref="FarewellStage.NearlyOver"/> the X slides away, so that nobody leaves by mistake.</summary>
    protected VideoPlayingEventGrop WhenNearlyOver(bool mayLack = false) => new(FarewellStage.NearlyOver, shareData!.Node.Get<FennikExpEntry>()!.SlideCloseButtonAway, mayLack);

    /// <summary>Covers the screen, lets something change behind the cover, and uncovers it again.</summary>
    protected Task ChangeScene(Action change) => expShare.ChangeScene(change).Finished(Visit);

    /// <summary>The same before a film: one sees its first picture when the cover opens.</summary>
    protected Task ChangeScene(Func<Storyboard> film) =>
        ChangeScene(() => expShare.ScreenOf(0).ShowFirstPicture(FennikExpShareData.NameOf(ResourceCode, film), Visit).Forget());

    /// <summary>The last words of a mission; nobody leaves it by mistake any more.</summary>
    protected Task SayGoodbye(FennikLastTalk talk, string talkSound)
    {
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        return talk.ShowLastTalk(talkSound, expShare.ScreenOf(0).UGUIPlayer, Visit);
    }

    /// <summary>The same, told by a last film.</summary>
    protected Task SayGoodbye(Func<Storyboard> film)
    {
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        return PlayVideo_1(film);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (behindFilms is not null)
            behindFilms.IsSwitchedOn = !expShare.IsHidden;
    }

    /// <summary>The films go with their stage.</summary>
    protected override void OnDisable() => expShare?.UnLoadVideoPool();

    private Task PlayVideo(int screen, Func<Storyboard> film, bool isLoop, bool isPlayBgm, IEnumerable<VideoPlayingEventGrop> events) =>
        expShare.PlayVideo(screen, FennikExpShareData.NameOf(ResourceCode, film), isLoop, isPlayBgm, Visit, events);
}
