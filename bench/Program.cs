using Tovana.Bench;

// Times on this machine, and how they compare with plain arithmetic on it: the second figure can be compared between machines.
var wanted = args.FirstOrDefault() ?? "";
Console.WriteLine($"{"",-34}{"ms a frame",12}{"ratio",10}{"bytes a frame",16}");
foreach (var scene in Scenes.All.Where(scene => scene.Name.Contains(wanted, StringComparison.OrdinalIgnoreCase)))
    Console.WriteLine(Measure.Frames(scene));
if ("opening".Contains(wanted, StringComparison.OrdinalIgnoreCase))
{
    Console.WriteLine(Openings.FullScene());
    Console.WriteLine(Openings.Narration());
}
