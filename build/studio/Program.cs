using Tovana.Build;

// studio MODEL FILE: makes the narrator ready to speak.
if (args.Length == 2)
{
    Model.Unfold(args[0], args[1]);
    return 0;
}

// studio LINES RECORDINGS (--missing | --guessed | VOICES PROCESSES): LINES is the table that "./look lines" writes.
if (args[2] == "--guessed")
{
    using var pronunciation = new Pronunciation(Path.Combine(AppContext.BaseDirectory, "stock", "narrator"));
    foreach (var ((word, sounds), line) in Line.ReadAll(args[0]).SelectMany(line => pronunciation.Guesses(line.Text), static (line, guess) => (guess, line)).DistinctBy(static entry => entry.guess.Word, StringComparer.OrdinalIgnoreCase))
        Console.WriteLine($"{word}\t{sounds}\t{line.Text}");
    return 0;
}
Line[] lines = [.. Line.ReadAll(args[0]).Where(static line => Role.Of.ContainsKey(line.Speaker))];
var recordings = args[1];
Line[] missing = [.. lines.Where(line => !File.Exists(Path.Combine(recordings, line.File)))];

if (args[2] == "--missing")
{
    foreach (var line in missing)
        Console.WriteLine($"{line.Speaker}\t{line.Text}");
    return 0;
}
var voices = args[2];
if (Role.FilesMissingIn(voices) is { Length: > 0 } files)
{
    Console.Error.WriteLine($"\"{voices}\" lacks {string.Join(", ", files)}. stock/Voices/README.md says where the voices come from.");
    return 1;
}
Forget();
var (done, failed, progress) = (0, 0, new Progress(missing.Length));
// Each thread has a model of its own, for as long as it records: that is faster than many threads for one, or than to open it for each line.
var next = -1;
Task.WaitAll(Enumerable.Range(0, int.Parse(args[3])).Select(_ => Task.Factory.StartNew(Speak, TaskCreationOptions.LongRunning)).ToArray());
Console.WriteLine($"{done - failed} lines were recorded, {lines.Length - missing.Length} had been before.");
return failed == 0 ? 0 : 1;

void Speak()
{
    using var studio = new Studio(voices);
    for (var i = Interlocked.Increment(ref next); i < missing.Length; i = Interlocked.Increment(ref next))
    {
        if (!studio.Record(missing[i], Path.Combine(recordings, missing[i].File)))
            Interlocked.Increment(ref failed);
        progress.Show(Interlocked.Increment(ref done), missing[i]);
    }
}

// Removes what nobody says any more, and what broke off the last time.
void Forget()
{
    if (!Directory.Exists(recordings))
        return;
    var said = lines.Select(line => Path.GetFullPath(Path.Combine(recordings, line.File))).ToHashSet();
    foreach (var file in Directory.EnumerateFiles(Path.GetFullPath(recordings), "*", SearchOption.AllDirectories).Where(file => !said.Contains(file)))
        File.Delete(file);
}
