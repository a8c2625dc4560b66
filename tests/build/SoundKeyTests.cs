using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;
using Tovana.Build.SoundKeys;

namespace Tovana.Build.Tests;

/// <summary>What the compiler makes of a file of sounds, and says about it.</summary>
public sealed class SoundKeyTests
{
    private const string Known = "namespace Tovana.Stock; public enum Speaker { Narrator, Bimo }";

    [Theory]
    [InlineData("Clear_10\nClear_2\nClear_04", "Clear: 2 Clear_2, 4 Clear_04, 10 Clear_10")]
    [InlineData("Hop0\nHop1\nHop", "Hops: 0 Hop0, 1 Hop1")]
    [InlineData("Clear_{1,2}_Rest\nHop{2,1}", "Hop: 1 Hop1, 2 Hop2")]
    [InlineData("Stage1Nar\nStage2Nar\nSum5_4\nSum6_3\n12\n13\nAlone1", "")]
    [InlineData("Left_1_02\nLeft_1_01\nLeft_2_01\nLeft_2_02", "Left_1: 1 Left_1_01, 2 Left_1_02; Left_2: 1 Left_2_01, 2 Left_2_02")]
    public void NumberedKeysAreAListInTheOrderOfTheirNumbers(string keys, string lists)
    {
        var (whole, _) = Compile(string.Join('\n', keys.Split('\n').Select(static key => $"{key} effect pop")));
        Assert.Equal(lists, string.Join("; ", whole.SyntaxTrees.Last().GetRoot().DescendantNodes().OfType<PropertyDeclarationSyntax>().Select(static list =>
            $"{list.Identifier}: {string.Join(", ", list.DescendantNodes().OfType<TupleExpressionSyntax>().Select(static sound => string.Join(' ', sound.Arguments)))}")));
    }

    [Theory]
    [InlineData("# all is well\nclass Some.Name\n\nBGM001\nHello bimo Hello, you!\nPop effect pop 0.5\nTune music BGM001", "")]
    [InlineData("BGM001\n# a comment\nBGM999", "3: \"BGM999\" is no shared sound: say who and what is heard")]
    [InlineData("Hello beemo Hello!", "1: There is no speaker \"beemo\"")]
    [InlineData("\nHello narrator", "2: \"Hello narrator\" doesn't say what is heard")]
    public void WhatNobodyCouldPlayIsReportedWithItsLine(string sheet, string fault)
    {
        var (whole, faults) = Compile(sheet);
        Assert.Equal(fault, string.Join("; ", faults.Select(static one => $"{one.Location.GetLineSpan().StartLinePosition.Line + 1}: {one.GetMessage(null)}")));
        Assert.Single(whole.SyntaxTrees.Skip(1));
    }

    private static (Compilation Whole, IEnumerable<Diagnostic> Faults) Compile(string sheet)
    {
        var compilation = CSharpCompilation.Create(
            "lecture", [CSharpSyntaxTree.ParseText(Known)], [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)], new(OutputKind.DynamicallyLinkedLibrary));
        CSharpGeneratorDriver.Create(new SoundKeyGenerator())
            .AddAdditionalTexts([new Sheet("MN999.sounds", sheet), new Sheet("app/Shared.sounds", "# Music\nBGM001 music BGM001 0.35")])
            .RunGeneratorsAndUpdateCompilation(compilation, out var whole, out var faults);
        return (whole, faults);
    }

    private sealed class Sheet(string path, string text) : AdditionalText
    {
        public override string Path => path;

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(text);
    }
}
