using Tovana.Desktop;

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
    case ["measure"]:
        return Player.Run([], isMeasured: true);
    case ["play", .. var codes]:
        return Player.Run(codes);
    default:
        Console.Error.WriteLine("play [--picture FILE] [LECTURE], or look WHAT");
        return 2;
}
