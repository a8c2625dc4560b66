using Tovana.Modules.Circuits;

namespace Tovana.Kits.Tests;

/// <summary>A battery, a switch, and behind it a lamp and a fan on wires of their own.</summary>
public sealed class CircuitTests : GameTests
{
    private readonly Circuit _circuit;
    private readonly List<string> _told = [];
    private readonly Wire _toSwitch;
    private bool _hasBattery = true, _isOn, _hasFan = true;

    public CircuitTests()
    {
        _circuit = Circuit.Add(new Node("scene"), order: 1);
        _toSwitch = _circuit.Lay(Way(0, 300), () => _hasBattery);
        _circuit.Drive(_circuit.Lay(Way(300, 600), () => _isOn, _toSwitch), runs => _told.Add($"lamp {runs}"));
        _circuit.Drive(_circuit.Lay(Way(300, 1200), () => _isOn && _hasFan, _toSwitch), runs => _told.Add($"fan {runs}"));
    }

    [Fact]
    public void LightRunsAsFarAsPowerGetsAndIsGoneAtOnce()
    {
        Run(3);
        Assert.True(_toSwitch.IsLit && _circuit.IsSettled);
        Assert.Empty(_told);
        _isOn = true;
        Run(0.1f);
        Assert.False(_circuit.IsSettled);
        Run(3);
        Assert.Equal(["lamp True", "fan True"], _told);
        _hasFan = false;
        Run(0.1f);
        Assert.Equal("fan False", _told[^1]);
        _hasBattery = false;
        Run(0.1f);
        Assert.Equal("lamp False", _told[^1]);
        Assert.False(_toSwitch.IsLit);
    }

    /// <summary>However quickly somebody plays with the switch, what runs is what it shows in the end.</summary>
    [Theory]
    [InlineData(5, 2)]
    [InlineData(6, 0)]
    public void QuickTouchesLeaveNothingWrong(int touches, int running)
    {
        for (var i = 0; i < touches; i++)
        {
            _isOn = !_isOn;
            Run(0.2f);
        }
        Run(3);
        Assert.Equal(running, _told.Count(static told => told.EndsWith("True", StringComparison.Ordinal)) - _told.Count(static told => told.EndsWith("False", StringComparison.Ordinal)));
    }

    private static Track Way(float from, float to) => Route.Straight(new Vector3(to, 0, 0)).From(new(from, 0, 0));
}
