using Tovana.Modules.Rows;

namespace Tovana.Kits.Tests;

/// <summary>What fits into the gaps of a row.</summary>
public sealed class RowTests : GameTests
{
    /// <param name="rule">Small letters are gaps.</param>
    /// <param name="laid">What lies in the first gaps already.</param>
    /// <param name="fits">What the next gap takes, of A, B and C.</param>
    [Theory]
    [InlineData("ABABAb", "", "B")]
    [InlineData("ABaBAb", "A", "B")]
    [InlineData("Abc", "", "BC")]
    [InlineData("AbcAbc", "C", "B")]
    [InlineData("AbcAbc", "CB", "C")]
    [InlineData("ababab", "", "ABC")]
    [InlineData("ababab", "C", "AB")]
    [InlineData("ababab", "CA", "C")]
    public void EqualLettersAreEqualThings(string rule, string laid, string fits)
    {
        var scene = new Node("scene");
        var row = new PatternRow(scene, rule, Arrange.Row(rule.Length, 100), (kind, at) => new Node($"{kind}", scene) { LocalPosition = new(at, 0) }, new(90));
        foreach (var (kind, gap) in laid.Zip(row.Places))
            row.Piece(kind, default).Get<RowPiece>()!.Settle(gap);
        var next = row.Places[laid.Length];
        Assert.Equal(fits, string.Concat("ABC".Where(kind => next.Takes(row.Piece(kind, default).Get<RowPiece>()!))));
    }

    [Fact]
    public void WhatIsLeftOfAPileMovesTogether()
    {
        var scene = new Node("scene");
        var row = new PatternRow(scene, "aaa", Arrange.Row(3, 100), (kind, at) => new Node($"{kind}", scene) { LocalPosition = new(at.X, at.Y - 7, 0) }, new(90));
        Node[] pile = [.. row.Pile('A', new(500, 0), apart: 60)];
        pile[0].Get<RowPiece>()!.Settle(row.Places[0]);
        Game.StepUntil(static () => false, 1);
        Assert.Equal([new(470, -7, 0), new(530, -7, 0)], pile[1..].Select(static piece => piece.LocalPosition));
    }
}
