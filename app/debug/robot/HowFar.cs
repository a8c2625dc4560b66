using System.Diagnostics;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Hundreds of lectures take minutes: tells whoever waits how far it is, on a terminal in a line that moves, in a log every half minute.</summary>
public static class HowFar
{
    private const int SecondsInALog = 30;

    /// <summary>Gives them one by one, and tells of each that is taken.</summary>
    public static IEnumerable<Lecture> Tell(IReadOnlyList<Lecture> lectures)
    {
        var (watch, told) = (Stopwatch.StartNew(), 0.0);
        foreach (var (i, lecture) in lectures.Index())
        {
            var now = watch.Elapsed;
            var line = $"Playing, {(int)now.TotalMinutes}:{now.Seconds:00}: {i} of {lectures.Count} lectures, now {lecture.Code}";
            if (!Console.IsErrorRedirected)
                Console.Error.Write($"\r\e[K{line}");
            else if (now.TotalSeconds - told >= SecondsInALog)
            {
                told = now.TotalSeconds;
                Console.Error.WriteLine(line);
            }
            yield return lecture;
        }
        if (!Console.IsErrorRedirected)
            Console.Error.Write("\r\e[K");
    }
}
