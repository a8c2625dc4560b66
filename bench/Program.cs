using Tovana.Bench;

// Times on this machine, and how they compare with plain arithmetic on it: the second figure can be compared between machines.
var wanted = args.FirstOrDefault() ?? "";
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
if (IsWanted("program"))
{
    RealProgram.Measure(inWindow: true);
    RealProgram.Measure(inWindow: false);
}

bool IsWanted(string name) => name.Contains(wanted, StringComparison.OrdinalIgnoreCase);
