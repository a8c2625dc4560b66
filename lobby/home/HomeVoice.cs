using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Lobby.HomeMain.Script;

/// <summary>What is heard at home: music, and a friend who says what to do there, because children can't read it.</summary>
internal sealed class HomeVoice : Component
{
    private const string Song = "BGM003";
    private const float MusicVolume = 0.2f, FadeSeconds = 1, SecondsBetweenInvitations = 20;
    private const int Invitations = 3;

    /// <summary>While somebody is busy with something else, nobody invites the child to play.</summary>
    public Func<bool> IsBusy { get; set; } = static () => false;

    /// <summary>When the day's games are played, nobody asks for more.</summary>
    public Func<bool> IsDayDone { get; set; } = static () => false;

    protected override void OnStart()
    {
        SoundManager.Instance.InitializeBGMVolume(GameDataManager.Instance.IsBackgroundSoundOn);
        PlayMusic().Forget();
        Invite().Forget();
    }

    /// <summary>The next scene begins with its own words.</summary>
    protected override void OnDestroy() => SoundManager.Current?.StopNar();

    private async Task PlayMusic()
    {
        var song = await Game.Services.Get<SoundStock>().Music(Song);
        if (!Lifetime.HasEnded)
            SoundManager.Instance.PlayBGM(song, FadeSeconds, MusicVolume);
    }

    /// <summary>Also for a child who hesitates, but not for ever: perhaps nobody is there any more. Whoever comes back is invited anew.</summary>
    private async Task Invite()
    {
        while (true)
        {
            await Wait.While(IsBusy, Lifetime.Token);
            if (IsDayDone() && GameDataManager.Instance.HearsThatDayIsDone())
                await this.Say(GlobalStringKeyDefine.HomeMain_CurriculumView_2);
            for (var i = 0; i < Invitations && !IsBusy() && !IsDayDone(); i++)
            {
                // A friend who was touched speaks already.
                if (!SoundManager.Instance.IsPlayingNar)
                    await this.Say("ShelfInvitation");
                // Another child, or whoever comes back, is invited at once.
                await Wait.Until(IsBusy, Lifetime.Token).Within(SecondsBetweenInvitations, Lifetime.Token);
                Lifetime.Token.ThrowIfCancellationRequested();
            }
            await Wait.Until(IsBusy, Lifetime.Token);
        }
    }
}
