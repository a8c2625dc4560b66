using System.Collections.Concurrent;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Lectures.Tests;

/// <summary>Whoever plays three games a day comes to other places each time, or finds them changed.</summary>
public sealed class PlaceTests
{
    private const int Days = 7;

    [Fact]
    public void NoLectureBeginsWhereAllLooksAsInOneOfTheLastWeek()
    {
        var looks = new ConcurrentDictionary<string, string>();
        SideBySide.Play(Chosen.Lectures, lecture =>
        {
            using var run = LectureRun.Begin(lecture);
            if (run.Game.Scenes.Find<Panorama>() is not { } place)
                return;
            using var picture = place.Backdrop.ToPicture().ToTexture(0.04f);
            looks[lecture.Code] = Convert.ToBase64String(picture.ToPng());
        });
        var begun = (from day in LectureCatalogue.Days.Index()
                     from lecture in day.Item.Lectures
                     where looks.ContainsKey(lecture.Code)
                     select (lecture.Code, day.Item.Level, At: day.Index)).ToArray();
        var same = from later in begun.Index()
                   from earlier in begun.Take(later.Index)
                   where later.Item.Level == earlier.Level && later.Item.At - earlier.At <= Days
                   where looks[later.Item.Code] == looks[earlier.Code] && !IsOneStory(later.Item.Code, earlier.Code)
                   select $"{later.Item.Code} begins where {earlier.Code} did";
        Assert.Equal("", string.Join('\n', same));
    }

    /// <summary>The parts of a story, like E0161 to E0163, play in one place on one day.</summary>
    private static bool IsOneStory(string code, string other) => code.StartsWith('E') && code[..^1] == other[..^1];
}
