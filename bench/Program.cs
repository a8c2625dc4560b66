using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Bench;

// Times on this machine, and how they compare with plain arithmetic on it: the second figure can be compared between machines.
// "dotnet run --project bench -c Release" measures everything; with "-- program" behind it, only what has this name. "-- program 100" uses the
// program for 100 lectures, "-- pictures E07" draws the lectures and films whose codes begin like this, and "-- briefly" only tries whether everything can still be measured.
var wanted = args.FirstOrDefault(static arg => arg != Effort.Briefly) ?? "";
Console.WriteLine($"{"",-34}{"ms a frame",12}{"ratio",10}{"bytes a frame",16}");
// First of all, while nothing is warm: that is how a child waits for it.
if (IsWanted("app"))
    Console.WriteLine(WholeApp.Home());
foreach (var scene in Scenes.All.Where(scene => IsWanted(scene.Name)))
    Console.WriteLine(Measure.Frames(scene));
if (IsWanted("catalogue"))
    Console.WriteLine(WholeApp.Catalogue());
if (IsWanted("opening"))
{
    Console.WriteLine(Openings.FullScene());
    Console.WriteLine(Openings.Narration());
}
if (IsWanted("app"))
{
    Console.WriteLine(WholeApp.Haste());
    Console.WriteLine(WholeApp.Memory());
}
if (IsWanted("pictures"))
{
    var codes = args is ["pictures", var some] && some != Effort.Briefly ? some : "";
    var lectures = Lectures.All.Where(lecture => lecture.Code.StartsWith(codes, StringComparison.OrdinalIgnoreCase)).ToArray();
    LecturePictures.Measure(lectures.Take(Effort.Times(int.MaxValue)));
    FilmPictures.Measure(lectures.Where(static lecture => lecture.Videos.Count > 0).Take(Effort.Times(int.MaxValue)));
}
if (IsWanted("program"))
{
    var lectures = args is [_, var number] && int.TryParse(number, out var many) ? many : Effort.Times(25);
    RealProgram.Measure(inWindow: true, lectures);
    if (!Effort.IsBrief)
        RealProgram.Measure(inWindow: false, lectures);
}

bool IsWanted(string name) => name.Contains(wanted, StringComparison.OrdinalIgnoreCase);
