using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.WebGL;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child who does nothing is waited for, and shown what to do.</summary>
internal sealed class HelpForTheIdle : Onlooker
{
    /// <summary>What is said so soon is still the task.</summary>
    private const double TaskSeconds = 3;

    /// <summary>Said to everybody: who doesn't know what to do knows no more afterwards.</summary>
    private static readonly Lazy<HashSet<string>> s_encouragement =
        new(static () => [.. new[] { SoundUtils.CommonSound, nameof(Cries) }.SelectMany(static name => SoundSheet.Of(typeof(CommonSounds).Assembly, name).Speech).Select(static line => line.Text)]);

    private readonly HandMemory _hand;
    private int _stage;
    private double _asked;
    private bool _isHelped, _isWaiting;

    public HelpForTheIdle(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        _hand = game.Services.Get<HandMemory>();
        game.Sound.Started += sound => _isHelped |= sound.Role == SoundRole.Voice && Now > _asked + TaskSeconds && !s_encouragement.Value.Contains(sound.Clip.Name);
        robot.Looked += _ => Look();
        robot.Touching += _ => Conclude();
    }

    /// <summary>Also when the robot begins to play: from then on it isn't idle any more.</summary>
    public override void Conclude()
    {
        if (!_isWaiting)
            return;
        _isWaiting = false;
        if (Stage != _stage)
            Fault(_stage, "It goes on without the child.");
        else if (!_isHelped && _hand.Way.Count == 0)
            Fault(_stage, "A child who waits is never shown what to do.");
    }

    private void Look()
    {
        if (Stage == _stage)
            return;
        Conclude();
        // Who is asked to speak may stay silent, and is heard out like everybody.
        // The hand may show it already.
        (_stage, _asked, _isHelped, _isWaiting) = (Stage, Now, Game.Scenes.FindAll<NoReactionGuide>().Any(static guide => guide.IsPlaying), !MicrophoneWrapper.IsRecording(""));
        _hand.Forget();
    }
}
