using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a lecture ends as one likes to remember it: with a word for the child, and with what it has made before its eyes.</summary>
internal sealed class LastImpression : Onlooker
{
    /// <summary>Less of the screen than this is only what was left lying.</summary>
    private const float Little = 0.02f;

    private readonly string? _lastWords;
    private string _lastLine = "";
    private bool _hasSaidAll;

    /// <summary>The stage that was open last; after it there is none.</summary>
    private int _stage;

    public LastImpression(Game game, Remarks remarks, SoundSheet sounds) : base(game, remarks)
    {
        _lastWords = sounds.Speech.FirstOrDefault(static line => line.Key == AbstractEntry.LastWords).Text;
        game.Sound.Started += Hear;
    }

    public override void Conclude()
    {
        if (_lastWords is not null && !_hasSaidAll)
            Fault(_stage, $"Its last words are never said: \"{_lastWords}\"");
        if (NumberWords.IsCounted(_lastLine))
            Doubt(_stage, $"The last thing that is heard is \"{_lastLine}\"");
        if (Game.Scenes.Find<Panorama>() is { } panorama && Game.Screen.MainCamera is { } camera
            && ThingsInTheAir.Photograph(camera, panorama).Pixels is var pixels && pixels.Count(static isSeen => isSeen) < Little * pixels.Length)
            Doubt(_stage, "The last picture is empty.");
    }

    private void Hear(Playback sound)
    {
        if (Stage > 0)
            _stage = Stage;
        if (sound.Clip.IsSpeech)
            _lastLine = sound.Clip.Name;
        _hasSaidAll |= sound.Clip.Name == _lastWords;
    }
}
