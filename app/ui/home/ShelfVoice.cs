using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Home;

/// <summary>What is heard at the shelf: music, and a friend who says what to do there, because children can't read it.</summary>
internal sealed class ShelfVoice : Component
{
    private const string Song = "BGM003";
    private const float MusicVolume = 0.35f, SecondsBetweenInvitations = 20;
    private const int Invitations = 3;

    /// <summary>While somebody is busy with something else, nobody invites the child to play.</summary>
    public Func<bool> IsBusy { get; set; } = static () => false;

    protected override void OnStart()
    {
        PlayMusic().Forget();
        Invite().Forget();
    }

    /// <summary>The next scene begins with its own words.</summary>
    protected override void OnDestroy() => SoundManager.Current?.StopNar();

    private async Task PlayMusic()
    {
        var song = await Game.Services.Get<SoundStock>().Music(Song);
        if (!Lifetime.HasEnded)
            SoundManager.Instance.PlayBGM(song, localVolume: MusicVolume);
    }

    /// <summary>Also for a child who hesitates, but not for ever: perhaps nobody is there any more.</summary>
    private async Task Invite()
    {
        for (var i = 0; i < Invitations; i++)
        {
            if (!IsBusy())
                await this.Say("ShelfInvitation");
            if (await Wait.Seconds(SecondsBetweenInvitations, Lifetime.Token))
                return;
        }
    }
}
