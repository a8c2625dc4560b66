using R3;
using Tovana.Common.Script.Manager.API.NativeAPI;

namespace Tovana.Kits.Tests;

/// <summary>The binding to an Android host, with one that answers on threads of its own.</summary>
public sealed class AndroidHostTests : GameTests
{
    private readonly Device _device = new();
    private readonly NativeAPI_Android _binding;

    public AndroidHostTests()
    {
        Game.Services.Set<IAndroidSystem>(_device);
        _binding = new Node("host").Add<NativeAPI_Android>();
    }

    [Fact]
    public void RequestsReachTheHostAndAreAnsweredOnTheThreadOfTheGame()
    {
        _device.Answers["requestSchoolAPI"] = static arguments => [arguments[0], "SUCCESS", "200", null, null, "[1]"];
        var thread = 0;
        var answer = _binding.PostRequest(new APIData { type = RequestAPIKeyType.ContentComplete, path = "/v1/x", jsonData = "{}" })
            .Do(_ => thread = Environment.CurrentManagedThreadId).FirstAsync();
        Assert.Equal(("[1]", true), (End(answer).jsonData, End(answer).IsSuccess));
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
        Assert.Equal(["/v1/x", "POST", "{}", "*/*"], _device.Calls.Single().Arguments[1..^1]);

        _device.Answers["requestSchoolAPI"] = static arguments => [arguments[0], "success", "500", "E1", "down", "sorry"];
        var refused = new APIData { path = "/v1/y" };
        Assert.Throws<APIException>(() => End(_binding.GETRequest(refused).FirstAsync()));
        Assert.Equal("sorry", refused.jsonData);
    }

    [Fact]
    public void TheHostTellsTheAppByItself()
    {
        _binding.InitObserve();
        Assert.Equal(9, _device.Calls.Count);
        Assert.All(_device.Calls, static call => Assert.StartsWith("com.zento.lumik.plugin.", ((AndroidCallback)call.Arguments[0]!).InterfaceName, StringComparison.Ordinal));
        var networks = new List<string>();
        _binding.NetworkState.Subscribe(networks.Add);
        ((AndroidCallback)_device.Calls.Single(static call => call.Method == "observeForNetworkChanged").Arguments[0]!).onComplete("disabled");
        foreach (var (held, told) in new[] { (3, 3), (0, 3), (1, 1), (6, 1) })
        {
            _device.ScreenOrientation = held;
            Game.Step();
            Game.Step();
            Assert.Equal(told, _binding.UIOrientation.Value);
        }
        Assert.Equal(["disabled"], networks);
    }

    [Theory]
    [InlineData(4, 3), InlineData(3, 4), InlineData(1, 1)]
    public void TheHostCountsLandscapesTheOtherWayRound(int told, int meant)
    {
        _device.Results["getUIInterfaceOrientation"] = told;
        Assert.Equal(meant, _binding.GetUIInterfaceOrientationData());
    }

    [Theory]
    [InlineData(33, "33.0"), InlineData(-1, null)]
    public void TheVersionOfTheSystemIsItsLevel(int level, string? version)
    {
        _device.Results["getAndroidApiLevel"] = level;
        Assert.Equal(version, _binding.GetSystemVersion()?.ToString());
    }

    [Theory]
    [InlineData(20, 3, 8f, 1f), InlineData(0, 0, 1f, 0.1f), InlineData(2, 0.5f, 2f, 0.5f)]
    public void ADeviceNeverVibratesForLong(float seconds, float intensity, float expectedSeconds, float expectedIntensity)
    {
        Game.Services.Set(new HostBinding(_ => _binding));
        APIManager.Initialize();
        APIManager.Instance.Reset();
        APIManager.Instance.StartForVibrateDevice(seconds, intensity);
        Assert.True(Game.StepUntil(() => _device.Calls.Count > 0, 1));
        Assert.Equal([expectedSeconds, expectedIntensity], _device.Calls.Single().Arguments);
    }

    private sealed class Device : IAndroidSystem, IAndroidObject
    {
        public IAndroidObject CurrentActivity => this;
        public int ScreenOrientation { get; set; }
        public List<(string Method, object?[] Arguments)> Calls { get; } = [];
        public Dictionary<string, Func<object?[], object?[]>> Answers { get; } = [];
        public Dictionary<string, object> Results { get; } = [];

        public void Call(string method, params object?[] arguments)
        {
            Calls.Add((method, arguments));
            if (!Answers.TryGetValue(method, out var answer))
                return;
            var thread = new Thread(() => ((AndroidCallback)arguments[^1]!).onComplete(answer(arguments)));
            thread.Start();
            thread.Join();
        }

        public T Call<T>(string method, params object?[] arguments) => (T)Results[method];
    }
}
