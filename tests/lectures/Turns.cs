using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>What many tests of lectures begin with.</summary>
internal static class Turns
{
    /// <summary>Plays until the child has its turn on such a stage, or on the one that is meant; gives it.</summary>
    public static T PlayTo<T>(this LectureRun run, Func<T, bool>? isMeant = null) where T : StageBase
    {
        T? stage = null;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() =>
            (stage = run.Game.Scenes.FindAll<T>().FirstOrDefault(stage => stage.Interact is { CanInteract: true } && isMeant?.Invoke(stage) != false)) is not null);
        return stage!;
    }

    /// <summary>The names of all sounds, and the texts of all lines, that are heard from now on.</summary>
    public static List<string> Listen(this LectureRun run)
    {
        var heard = new List<string>();
        run.Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        return heard;
    }
}
