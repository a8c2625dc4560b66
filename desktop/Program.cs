using Tovana.Desktop;

if (!Unpacking.IsComplete)
{
    SystemMessage.Show(Unpacking.Advice);
    return 1;
}
switch (args)
{
    case ["look", .. var what] when what.Length > 0:
        return Looker.Run(what);
    case ["look"]:
        Looker.ShowChoices();
        return 0;
    case ["play", "--picture", var file, .. var codes]:
        return Player.Run(codes, file);
    case ["prompt", .. var codes]:
        return Player.Run(codes, isPrompted: true);
    case ["measure", var lectures, var seconds]:
        return Player.Run([], measure: game => new Meter(game, int.Parse(lectures), float.Parse(seconds)).Run());
    // Whoever double-clicks it says nothing.
    case [] or ["play", ..]:
        return Player.Run([.. args.Skip(1)]);
    default:
        Console.Error.WriteLine("play [--picture FILE] [LECTURE], or look WHAT");
        return 2;
}
