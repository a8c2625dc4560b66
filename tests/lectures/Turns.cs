using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>Brings a lecture to where a test begins.</summary>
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
}
