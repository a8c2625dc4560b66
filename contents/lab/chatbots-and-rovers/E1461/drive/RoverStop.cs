namespace Tovana.Contents.Exp.E1461;

/// <summary>A place at which the rover works. What it sees there becomes a picture, which stays beside the way.</summary>
public sealed class RoverStop : Component
{
    private const float PictureHeight = 470, ButtonHeight = 210, KeptHeight = 190, LookSeconds = 1, Breath = 0.7f;
    private const int Buttons = 300, Pictures = 250;

    private Node _large = null!, _picture = null!;
    private FilmButton _ok = null!;
    private int _times;

    /// <summary>Where the rover's middle is then.</summary>
    public float x;

    /// <summary>What is found, with which tool.</summary>
    public Find find = null!;
    public string tool = "";

    /// <summary>The keys of what is asked of the child, and of what is told about the picture.</summary>
    public string task = "";
    public string[] tells = [];

    /// <summary>Lets the rover work.</summary>
    public FilmButton stepButton = null!;

    /// <summary>The picture beside the way. Whoever touches it sees it large once more.</summary>
    public Node kept = null!;

    /// <param name="x">Where the rover stops.</param>
    /// <param name="view">What is in the middle of the screen then.</param>
    public static RoverStop Add(Node stage, float x, float view, Find find, string tool, string task, string[] tells)
    {
        var node = new Node($"stop {x}", stage) { LocalPosition = new(view, 0, 0) };
        var button = OpenVehicles.RoverTool(tool).On(SolarSystem.Spot, new(270));
        return node.Add<RoverStop>(stop =>
        {
            (stop.x, stop.find, stop.tool, stop.task, stop.tells) = (x, find, tool, task, tells);
            stop.stepButton = FilmButton.Add(node, button, new(330, 10), ButtonHeight, E1461_SoundKey.pop, Buttons);
            // Whoever touches the rover's own tool, or what it shall work at, has pressed it as well.
            stop.stepButton.Node.Area(new(465, 605), new(-127, -198));
            stop._large = new Node("large picture", node);
            stop._picture = stop._large.Picture(find.Inside, new(0, 90), PictureHeight, Pictures).Node;
            stop._ok = FilmButton.Add(stop._large, Things.Button(Symbol.Check, Colors.Green, ButtonHeight), new(0, -250), 170, E1461_SoundKey.pop, Buttons);
            var kept = node.Picture(find.Inside, new(390, -60), KeptHeight, order: 2);
            kept.OnPostsFrom(Road.Edge);
            stop.kept = kept.Node;
            stop.kept.Area(new(KeptHeight * find.Inside.Size.X / find.Inside.Size.Y, KeptHeight));
        });
    }

    /// <summary>Shows the picture large, tells of it, and ends when the child has seen enough.</summary>
    /// <param name="view">What is in the middle of the screen: the rover may have driven on a little.</param>
    /// <param name="tell">Says a line to its end.</param>
    /// <param name="isAgain">Whoever has heard it already may go on before it is told to its end.</param>
    public async Task ShowPicture(float view, Func<string, Task> tell, bool isAgain, CancellationToken token)
    {
        _large.ExSetPositionX(view);
        // It may still be going, small as it is by then.
        Game.Tweens.Kill(_picture);
        _picture.LocalScale = Vector3.One;
        _picture.PopUp(0.5f);
        var told = Tell(tell, token);
        await (isAgain ? Wait.Seconds(LookSeconds, token) : told);
        await _ok.Press(token, E1461_SoundKey.SeenEnough);
        _times++;
        SoundLoader.StopNarration();
        Exp_TweenAni.ObjectHideTween(_picture);
    }

    /// <summary>One looks first, and the next line is only said while the same picture is still looked at.</summary>
    private async Task Tell(Func<string, Task> tell, CancellationToken token)
    {
        var time = ++_times;
        await Wait.Seconds(LookSeconds, token);
        foreach (var line in tells)
        {
            if (time != _times)
                return;
            await tell(line);
            await Wait.Seconds(Breath, token);
        }
    }

    protected override void OnCreate() => _picture.IsSwitchedOn = kept.IsSwitchedOn = false;
}
